import { type Country, CURRENCIES, type Currency } from '@/constants/countries';
import { AVAILABLE_EXCHANGES, EXCHANGE_CURRENCY } from '@/constants/money';
import { DEFAULT_CURRENCY } from '@/localisation/catalogue';

/** What the region's markets are traded in. */
export const getCurrencies = (country: Country): Currency[] => [
  ...new Set(AVAILABLE_EXCHANGES[country].map(({ value }) => EXCHANGE_CURRENCY[value])),
];

/** Most customers pay in their own currency and buy US shares. */
export const getFirstPair = (country: Country) => ({
  from: DEFAULT_CURRENCY[country],
  to: CURRENCIES.USD,
});
