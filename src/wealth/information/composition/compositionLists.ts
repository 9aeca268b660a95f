import { formatFmsNumber } from '@/localisation/amounts';
import { sum, toDecimal } from '@/utils/decimal';

/** How many rows a list shows until more are asked for. */
export const FIRST_ROWS = 5;

/** The code of all countries that aren't listed. */
export const OTHER_COUNTRIES = 'other';

/** Percent. */
type Share = number | string | null | undefined;

export interface ClassEntry {
  class: string;
  displayText?: string;
  color?: string;
  allocation: number;
}
export interface SectorEntry {
  name: string;
  percentage: Share;
  color?: string;
}
export interface CompanyEntry extends SectorEntry {
  symbol?: string;
}
export interface CountryEntry {
  code: string;
  displayText: string;
  percentage: Share;
}

const toNumber = (share: Share) => toDecimal(share)?.toNumber() ?? 0;

export const sortSectors = <Row extends { percentage: Share }>(rows: readonly Row[]) =>
  rows.toSorted((one, other) => toNumber(other.percentage) - toNumber(one.percentage));

export const sortHoldings = <Row extends { percentage: Share }>(rows: readonly Row[]) =>
  sortSectors(rows.filter(({ percentage }) => toNumber(percentage) > 0));

export const sortCountries = <Row extends { code: string; percentage: Share }>(
  rows: readonly Row[],
) => [
  ...sortSectors(rows.filter(({ code }) => code !== OTHER_COUNTRIES)),
  ...rows.filter(({ code }) => code === OTHER_COUNTRIES),
];

export const sortSecurities = <Row extends { allocation?: Share }>(rows: readonly Row[]) =>
  rows
    .filter(({ allocation }) => toNumber(allocation) > 0)
    .toSorted((one, other) => toNumber(other.allocation) - toNumber(one.allocation));

export type SubClasses<Etf> = Record<string, { totalAllocation: number; etfs: Etf[] }>;

/** By asset class, then by sub-class, each in the order of its first ETF. */
export function getCompositionDataBasedOnAssetClass<
  Etf extends { assetKey: string; subCategory?: string; allocation?: Share },
>(etfs: readonly Etf[]) {
  const classes: Partial<Record<string, SubClasses<Etf>>> = {};
  for (const etf of etfs) {
    const subClasses = (classes[etf.assetKey] ??= {});
    const group = (subClasses[etf.subCategory ?? ''] ??= { totalAllocation: 0, etfs: [] });
    group.totalAllocation = sum([group.totalAllocation, etf.allocation]).toNumber();
    group.etfs.push(etf);
  }
  return classes;
}

/** "12.50%". As a text, since the formatter takes the number 0 for "none". */
export const getShareText = (share: Share) =>
  toDecimal(share) ? `${formatFmsNumber(String(share))}%` : '-';

export const getHoldingShareText = (share: Share) =>
  toDecimal(share) ? `${Number(share).toFixed(2)}%` : '-';

/** What has no ticker of its own comes with a made-up symbol that is marked. */
export const getShownSymbol = ({ symbol }: CompanyEntry) =>
  symbol && !symbol.includes('HIDE') ? symbol : undefined;
