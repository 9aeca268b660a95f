import { type Country, CURRENCIES, type Currency } from '@/constants/countries';
import { EXCHANGE_CURRENCY } from '@/constants/money';
import { REGIONS } from '@/constants/regions';

/** What the region's markets are traded in. */
export const getCurrencies = (country: Country): Currency[] => [
  ...new Set(REGIONS[country].markets.map((market) => EXCHANGE_CURRENCY[market])),
];

/** Most customers pay in their own currency and buy US shares. */
export const getFirstPair = (country: Country) => ({
  from: REGIONS[country].currencies[0],
  to: CURRENCIES.USD,
});
