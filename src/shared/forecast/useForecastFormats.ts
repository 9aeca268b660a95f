import { use } from 'react';

import { COUNTRIES } from '@/constants/countries';
import { formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getCurrencySign } from '@/localisation/currencySigns';
import { selectAppCountry } from '@/localisation/store/selectors';
import { useAppSelector } from '@/store/hooks';

import { PlanCurrency } from './PlanCurrency';

/** How the forecast and its editor write amounts and durations. */
export function useForecastFormats() {
  const { year_text, years_text } = useTranslations().forecast_screen;
  const isSingapore = useAppSelector(selectAppCountry) === COUNTRIES.SG;
  const sign = getCurrencySign(use(PlanCurrency) ?? (isSingapore ? 'SGD' : 'HKD'));
  return {
    sign,
    formatAmount: (amount: number) => `${sign}${formatNumberWithCommas(amount)}`,
    formatYears: (years: number) => `${years}${years > 1 ? years_text : year_text}`,
  };
}
