import type { FundHoldings } from '@/wealth/catalogue/store/records';
import { fundContents, holdingNames } from '@backend/fixtures/catalogue/fundContents';
import { funds } from '@backend/fixtures/catalogue/funds';
import { countryCodes } from '@backend/fixtures/reference/countries';
import { assetData, chartColors } from '@backend/fixtures/reference/labels';
import { say } from '@backend/fixtures/reference/say';
import { shares } from '@backend/world/core/money';
import type { Customer } from '@backend/world/customer/customers';
import { findSecurity } from '@backend/world/market/securities';

/** Percent by fund. */
export type Mix = Record<string, number>;

/** What the funds of a mix hold together, the largest first. */
function holdingsOf(mix: Mix, part: 'countries' | 'sectors' | 'holdings') {
  const sums = new Map<string, number>();
  for (const [symbol, share] of Object.entries(mix))
    for (const [name, percentage] of Object.entries(fundContents[symbol]?.[part] ?? {}))
      sums.set(name, (sums.get(name) ?? 0) + (share * percentage) / 100);
  return [...sums]
    .map(([name, percentage]) => ({ name, percentage: Number(percentage.toFixed(2)) }))
    .toSorted((one, other) => other.percentage - one.percentage);
}

const TOP_ROWS = 10;

/** What isn't named stands in one row at the end. */
function withRest(rows: { name: string; percentage: number }[], rest: string, whole = 100) {
  const named = rows.filter(({ name }) => name !== rest).slice(0, TOP_ROWS);
  const left = whole - named.reduce((sum, { percentage }) => sum + percentage, 0);
  const all = left > 0.005 ? [...named, { name: rest, percentage: left }] : named;
  const percentages = shares(
    all.map(({ percentage }) => percentage),
    whole,
  );
  return all.map(({ name }, index) => ({ name, percentage: percentages[index] ?? 0 }));
}

export const labelOf = (customer: Customer, key: string) => {
  const label = assetData.find((one) => one.key === key);
  const name = customer.language === 'ZH_HK' ? label?.chinese : label?.english;
  return { name: name ?? key, color: label?.color ?? '' };
};

const countryNames = { english: countryCodes(false), chinese: countryCodes(true) };
const nameOfCountry = (customer: Customer, code: string) =>
  countryNames[customer.language === 'ZH_HK' ? 'chinese' : 'english'][code]?.localeData
    ?.countryName ?? say(customer, 'Others', '其他');

/** Keys of the sectors of some funds, which make up `whole` percent of a portfolio. */
export const sectorsOf = (mix: Mix, whole?: number) =>
  withRest(holdingsOf(mix, 'sectors'), 'others', whole);

const nameOfHolding = (symbol: string) =>
  funds[symbol]?.name ??
  ['US', 'SG', 'HK'].flatMap((market) => findSecurity(`${symbol}:${market}`)?.name ?? [])[0] ??
  holdingNames[symbol] ??
  symbol;

/** Where the money of a mix ends up: in which countries, sectors and companies. */
export const lookThrough = (customer: Customer, mix: Mix): Required<FundHoldings> => ({
  countriesData: withRest(holdingsOf(mix, 'countries'), 'other').map(({ name, percentage }) => ({
    code: name,
    country: nameOfCountry(customer, name),
    percentage,
  })),
  sectorsData: sectorsOf(mix).map(({ name, percentage }) => ({
    ...labelOf(customer, name),
    percentage,
  })),
  topTenHoldings: holdingsOf(mix, 'holdings')
    .slice(0, TOP_ROWS)
    .map(({ name: symbol, percentage }, index) => ({
      symbol,
      name: nameOfHolding(symbol),
      percentage,
      color: chartColors[index % chartColors.length] ?? '',
    })),
});
