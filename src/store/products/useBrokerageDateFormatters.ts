import { type DateValue, getBrokerageDate, getBrokerageDateString } from '@/localisation/dates';

import { useProductAndCountry } from './useProductAndCountry';

/** The brokerage's moments as the clocks of the customer's region show them. */
export function useBrokerageDateFormatters() {
  const { country } = useProductAndCountry();
  return {
    getGeoDate: (date: DateValue) => getBrokerageDate(date, country),
    getGeoDateString: (date: DateValue, format: string) =>
      getBrokerageDateString(date, country, format),
  };
}
