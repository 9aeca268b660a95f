import {
  type Country,
  CURRENCIES,
  type Currency,
  DEFAULT_COUNTRY,
  type Language,
  LANGUAGES,
} from '@/constants/countries';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

import { currencySign } from './amounts';
import { getDefaultLanguageForRegion } from './catalogue';

type ByLocale<Value> = Record<Language, Partial<Record<Country, Value>>>;

const byLocale = <Value>(english: Value, chinese: Value): ByLocale<Value> => ({
  [LANGUAGES.ENGLISH]: { sg: english, hk: english, au: english },
  [LANGUAGES.CHINESE]: { hk: chinese },
});

const CURRENCY_SIGN = byLocale(currencySign, currencySign);

export const CURRENCY_FULL_NAME_WITH_SIGN = byLocale<Record<Currency, string>>(
  {
    [CURRENCIES.USD]: 'US dollar (US$)',
    [CURRENCIES.SGD]: 'Singapore dollar (S$)',
    [CURRENCIES.AUD]: 'Australian dollar (A$)',
    [CURRENCIES.HKD]: 'Hong Kong dollar (HK$)',
  },
  {
    [CURRENCIES.USD]: '美元 (US$)',
    [CURRENCIES.SGD]: '新加坡元 (S$)',
    [CURRENCIES.AUD]: '澳元 (A$)',
    [CURRENCIES.HKD]: '港元 (HK$)',
  },
);

/** For codes that are ours: an unknown one is an error. */
export function getCurrencySign(code: string): string {
  if (!code) return '';
  const country = (keyValueStorage.getString(STORAGE_KEYS.APP_COUNTRY) ??
    DEFAULT_COUNTRY) as Country;
  const language = (keyValueStorage.getString(STORAGE_KEYS.APP_LANGUAGE) ??
    getDefaultLanguageForRegion(country)) as Language;
  const signs: Partial<Record<string, string>> = CURRENCY_SIGN[language][country] ?? currencySign;
  const sign = signs[code];
  if (sign === undefined) {
    const expected = Object.values(CURRENCIES).join(',');
    throw new Error(
      `Expected one of ${expected} but got ${code} as an argument in getCurrencySign func.`,
    );
  }
  return sign;
}
