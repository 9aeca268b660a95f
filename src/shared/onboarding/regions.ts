import { RESIDENTIAL_STATUS } from '@/constants/onboarding';
import { COUNTRY_NAMES_BASED_ON_LANGUAGE } from '@/localisation/catalogue';

/** Country fields hold English names, whatever the language. */
export const { sg: SINGAPORE, hk: HONG_KONG, au: AUSTRALIA } = COUNTRY_NAMES_BASED_ON_LANGUAGE.en;

/** Licences name them by their letters, addresses in full. */
export const AUSTRALIAN_STATES: Readonly<Record<string, string>> = {
  ACT: 'Australian Capital Territory',
  NSW: 'New South Wales',
  NT: 'Northern Territory',
  QLD: 'Queensland',
  SA: 'South Australia',
  TAS: 'Tasmania',
  VIC: 'Victoria',
  WA: 'Western Australia',
};

export const FOREIGNERS = [
  RESIDENTIAL_STATUS.FOREIGN_RESIDENT,
  RESIDENTIAL_STATUS.FOREIGN_RESIDENT_OUTSIDE,
];

export const isForeigner = (status: unknown) => FOREIGNERS.some((one) => one === status);
