import { RESIDENTIAL_STATUS } from '@/constants/onboarding';
import { COUNTRY_NAMES_BASED_ON_LANGUAGE } from '@/localisation/catalogue';

/** Country fields hold English names, whatever the language. */
export const { sg: SINGAPORE, hk: HONG_KONG, au: AUSTRALIA } = COUNTRY_NAMES_BASED_ON_LANGUAGE.en;

export const FOREIGNERS = [
  RESIDENTIAL_STATUS.FOREIGN_RESIDENT,
  RESIDENTIAL_STATUS.FOREIGN_RESIDENT_OUTSIDE,
];

export const isForeigner = (status: unknown) => FOREIGNERS.some((one) => one === status);
