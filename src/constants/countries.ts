import type { ValueOf } from './valueOf';

/** The regions that the app serves. Tables keyed by region use these lower-case codes. */
export const COUNTRIES = { SG: 'sg', HK: 'hk', AU: 'au' } as const;
export type Country = ValueOf<typeof COUNTRIES>;

/** Chinese is Traditional Chinese, offered in Hong Kong only. */
export const LANGUAGES = { ENGLISH: 'en', CHINESE: 'zh' } as const;
export type Language = ValueOf<typeof LANGUAGES>;

/** ISO 4217 codes. */
export const CURRENCIES = { USD: 'USD', SGD: 'SGD', HKD: 'HKD', AUD: 'AUD' } as const;
export type Currency = ValueOf<typeof CURRENCIES>;

/** The region before any choice. */
export const DEFAULT_COUNTRY: Country = COUNTRIES.SG;

/** The language as the account service stores it. */
export const PREFERRED_LANGUAGE: Record<Country, Partial<Record<Language, string>>> = {
  [COUNTRIES.SG]: { [LANGUAGES.ENGLISH]: 'EN' },
  [COUNTRIES.HK]: { [LANGUAGES.ENGLISH]: 'EN', [LANGUAGES.CHINESE]: 'ZH_HK' },
  [COUNTRIES.AU]: { [LANGUAGES.ENGLISH]: 'EN' },
};
