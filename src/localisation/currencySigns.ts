import {
  type Country,
  CURRENCIES,
  type Currency,
  type Language,
  LANGUAGES,
} from '@/constants/countries';

import { currencySign } from './amounts';

type ByLocale<Value> = Record<Language, Partial<Record<Country, Value>>>;

const byLocale = <Value>(english: Value, chinese: Value): ByLocale<Value> => ({
  [LANGUAGES.ENGLISH]: { sg: english, hk: english, au: english },
  [LANGUAGES.CHINESE]: { hk: chinese },
});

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
  const sign = (currencySign as Partial<Record<string, string>>)[code];
  if (sign === undefined) {
    const expected = Object.values(CURRENCIES).join(',');
    throw new Error(
      `Expected one of ${expected} but got ${code} as an argument in getCurrencySign func.`,
    );
  }
  return sign;
}
