import type { ClassShare, TypeRecord } from '@/wealth/catalogue/store/records';
import { trusts } from '@backend/fixtures/catalogue/fundContents';
import { total } from '@backend/world/core/money';

import { classOf, etfRecord, type Reader } from './fundRecord';
import { lookThrough, type Mix, sectorsOf } from './holdings';

function classShares(mix: Mix): ClassShare[] {
  const members = Object.entries(mix);
  const rows = [...new Set(members.map(([symbol]) => classOf(symbol)))].map((name) => {
    const own = Object.fromEntries(members.filter(([symbol]) => classOf(symbol) === name));
    const allocation = total(Object.values(own)).toNumber();
    return {
      class: name,
      allocation,
      sub_class: sectorsOf(own, allocation).map((sector) => ({
        name: sector.name,
        allocation: sector.percentage,
      })),
    };
  });
  return rows.toSorted((one, other) => other.allocation - one.allocation);
}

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

/** What a portfolio consists of at each risk. The list of its funds has the shares of `mix`. */
export function compositionOf(
  reader: Reader,
  mix: Mix,
  mixByRisk: Record<string, Mix>,
): Composition {
  const levels = Object.entries(mixByRisk).map(([risk, shares]) => ({
    risk,
    symbols: Object.keys(shares),
    classes: classShares(shares),
    ...lookThrough(reader.customer, shares),
  }));
  const forRisks = <Data>(dataOf: (level: (typeof levels)[number]) => Data) =>
    Object.fromEntries(levels.map((level) => [level.risk, dataOf(level)]));
  const etfs = Object.entries(mix).map(([symbol, share]) => etfRecord(reader, symbol, share));
  return {
    portfolioAssetAllocation: forRisks(({ classes }) => classes),
    averagePortfolioAssetAllocation: forRisks(({ classes }) => classes),
    countriesData: forRisks(({ countriesData }) => countriesData),
    sectorsData: forRisks(({ sectorsData }) => sectorsData),
    topTenHoldings: forRisks(({ topTenHoldings }) => topTenHoldings),
    etfComposition: Object.fromEntries(
      classShares(mix).map((one) => [
        one.class,
        etfs.filter(({ symbol }) => classOf(symbol) === one.class),
      ]),
    ),
    etfAllocation: mixByRisk,
    etfDetails: lookThrough(reader.customer, mix),
    compositionCounts: forRisks(({ symbols, sectorsData, countriesData }) => ({
      etfs: symbols.filter((symbol) => !(symbol in trusts)).length,
      reits: symbols.filter((symbol) => classOf(symbol) === 'reits').length,
      sectors: sectorsData.length,
      countries: countriesData.length,
    })),
  };
}
