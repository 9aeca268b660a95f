import type { ClassShare, EtfRecord, TypeRecord } from '@/wealth/catalogue/store/records';
import { fundContents, holdingNames } from '@backend/fixtures/catalogue/fundContents';
import { funds } from '@backend/fixtures/catalogue/funds';
import { countryCodes } from '@backend/fixtures/reference/countries';
import { assetData } from '@backend/fixtures/reference/labels';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { shares } from '@backend/world/core/money';
import type { Customer } from '@backend/world/customer/customers';
import { findSecurity } from '@backend/world/market/securities';

import { fundReturns } from './returns';

/** Percent by fund. */
type Mix = Record<string, number>;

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

/** What isn't named stands in one row at the end. */
function withRest(rows: { name: string; percentage: number }[], rest: string, limit: number) {
  const named = rows.filter(({ name }) => name !== rest).slice(0, limit);
  const left = 100 - named.reduce((sum, { percentage }) => sum + percentage, 0);
  const all = left > 0.005 ? [...named, { name: rest, percentage: left }] : named;
  const percentages = shares(all.map(({ percentage }) => percentage));
  return all.map(({ name }, index) => ({ name, percentage: percentages[index] ?? 0 }));
}

const labelOf = (customer: Customer, key: string) => {
  const label = assetData.find((one) => one.key === key);
  const name = customer.language === 'ZH_HK' ? label?.chinese : label?.english;
  return { name: name ?? key, color: label?.color ?? '' };
};

const countryNames = { english: countryCodes(false), chinese: countryCodes(true) };
const nameOfCountry = (customer: Customer, code: string) =>
  countryNames[customer.language === 'ZH_HK' ? 'chinese' : 'english'][code]?.localeData
    ?.countryName ?? say(customer, 'Others', '其他');

const classOf = (symbol: string) => funds[symbol]?.assetClass ?? 'equity';

function classShares(mix: Mix): ClassShare[] {
  const members = Object.entries(mix);
  const rows = [...new Set(members.map(([symbol]) => classOf(symbol)))].map((name) => {
    const own = members.filter(([symbol]) => classOf(symbol) === name);
    return {
      class: name,
      allocation: own.reduce((sum, [, share]) => sum + share, 0),
      sub_class: own.map(([symbol, allocation]) => ({
        name: funds[symbol]?.name ?? symbol,
        allocation,
      })),
    };
  });
  return rows.toSorted((one, other) => other.allocation - one.allocation);
}

const colors = ['#2352D1', '#B8873D', '#5B4BC4', '#1692B8', '#D56B30', '#112D63'];

const nameOfHolding = (symbol: string) =>
  ['US', 'SG', 'HK'].flatMap((market) => findSecurity(`${symbol}:${market}`)?.name ?? [])[0] ??
  holdingNames[symbol] ??
  symbol;

export function etfRecord(
  world: World,
  customer: Customer,
  symbol: string,
  web: (path: string) => string,
  share?: number,
): EtfRecord {
  const fund = funds[symbol];
  const content = fundContents[symbol];
  const [country = 'global'] = Object.keys(content?.countries ?? {});
  const [sector = 'others'] = Object.keys(content?.sectors ?? {});
  return {
    symbol,
    name: fund?.name ?? symbol,
    subCategory: content?.category,
    details: {
      assetClass: classOf(symbol),
      category: content ? [content.category] : [],
      riskScore: content?.riskScore ?? 3,
      geography: country,
      sector,
      classification: 'ETF',
      tags: [],
    },
    pastPerformance: fundReturns(world, customer, symbol),
    percentageOfPortfolio: share,
    docs: [
      {
        title: say(customer, 'Fact sheet', '資料便覽'),
        url: web(`/documents/fact-sheet-${symbol.toLowerCase()}.pdf`),
      },
    ],
    objective: say(customer, 'Follows an index at a low cost.', '以低成本追蹤指數表現。'),
  };
}

const TOP_ROWS = 10;

export type Composition = Required<
  Pick<
    TypeRecord,
    | 'portfolioAssetAllocation'
    | 'averagePortfolioAssetAllocation'
    | 'countriesData'
    | 'sectorsData'
    | 'topTenHoldings'
    | 'etfComposition'
    | 'etfAllocation'
    | 'etfDetails'
    | 'compositionCounts'
  >
>;

/** What a mix consists of, for each of the given risks. */
export function compositionOf(
  world: World,
  customer: Customer,
  mix: Mix,
  risks: readonly number[],
  web: (path: string) => string,
): Composition {
  const countries = withRest(holdingsOf(mix, 'countries'), 'other', TOP_ROWS).map((row) => ({
    code: row.name,
    country: nameOfCountry(customer, row.name),
    percentage: row.percentage,
  }));
  const sectors = withRest(holdingsOf(mix, 'sectors'), 'others', TOP_ROWS).map(
    ({ name, percentage }) => ({ ...labelOf(customer, name), percentage }),
  );
  const holdings = holdingsOf(mix, 'holdings')
    .slice(0, TOP_ROWS)
    .map(({ name: symbol, percentage }, index) => ({
      symbol,
      name: nameOfHolding(symbol),
      percentage,
      color: colors[index % colors.length] ?? '',
    }));
  const classes = classShares(mix);
  const etfs = Object.entries(mix).map(([symbol, share]) =>
    etfRecord(world, customer, symbol, web, share),
  );
  const counts = {
    etfs: etfs.length,
    reits: etfs.filter(({ details }) => details?.assetClass === 'reits').length,
    sectors: sectors.length,
    countries: countries.length,
  };
  const forRisks = <Data>(data: Data) => Object.fromEntries(risks.map((risk) => [risk, data]));
  return {
    portfolioAssetAllocation: forRisks(classes),
    averagePortfolioAssetAllocation: forRisks(classes),
    countriesData: forRisks(countries),
    sectorsData: forRisks(sectors),
    topTenHoldings: forRisks(holdings),
    etfComposition: Object.fromEntries(
      classes.map((one) => [one.class, etfs.filter(({ symbol }) => classOf(symbol) === one.class)]),
    ),
    etfAllocation: forRisks(mix),
    etfDetails: { countriesData: countries, sectorsData: sectors, topTenHoldings: holdings },
    compositionCounts: forRisks(counts),
  };
}
