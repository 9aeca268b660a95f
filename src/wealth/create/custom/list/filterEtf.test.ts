/*
 * Checks the likeness scores, the search, the filters and the sort orders on six made-up ETFs. The
 * list results are compared as one string of symbols, which covers both what is left and in which
 * order.
 */
import type { EtfTraits } from '@/wealth/catalogue/store/records';

import { filterEtf, type Filters } from './filterEtf';
import { partialRatio, ratio } from './fuzzy';
import type { Searchable } from './searchEtfs';

function etf(
  symbol: string,
  name: string,
  details: Partial<EtfTraits> & { 'asset-class'?: string },
  returns: Record<number, number | '-'>,
): Searchable {
  // `Object.entries` turns the periods into texts, so they are made numbers again: the sort looks
  // them up with `===`.
  const pastPerformance = Object.entries(returns).map(([period, value]) => ({
    period: Number(period),
    returns: value,
    displayText: '',
    year: '',
  }));
  return { symbol, name, details: details as EtfTraits, pastPerformance };
}

const equity = { assetClass: 'equity', category: ['broad'] };
/**
 * The gaps are deliberate: NEW has nothing but dashes, MINE and WIND lack the longer periods, GOLD
 * has a real return of 0 and the older key for its asset class, and DEBT has a dash for five
 * years.
 */
const ETFS = [
  etf('NEW', 'Newcomers', { riskScore: 5 }, { 5: '-', 3: '-', 1: '-', 0: '-' }),
  etf('MINE', 'Gold miners', { ...equity, riskScore: 5, geography: 'Global' }, { 1: 40, 0: 9 }),
  etf('BIG', 'Large firms', { ...equity, riskScore: 3, geography: 'U.S.' }, { 5: 12, 3: 8, 1: 2 }),
  etf('GOLD', 'Bars', { 'asset-class': 'commodities', riskScore: 3 }, { 5: 0, 3: 9, 1: 5 }),
  etf('WIND', 'Turbines', { ...equity, riskScore: 4, tags: ['Power', 'Climate'] }, { 0: -3 }),
  etf('DEBT', 'Treasuries', { assetClass: 'bonds', riskScore: 1 }, { 5: '-', 3: -1, 1: 3 }),
];
const symbols = (etfs: Searchable[]) => etfs.map(({ symbol }) => symbol).join(' ');

// Twice the shared letters over both lengths: "voo" and "vo" share 2, so 200 * 2 / 5 = 80. In
// part, "vo" matches the stretch "vo" fully, hence 100. "tecnology" shares 9 letters with
// "technology", 200 * 9 / 19, rounded to 95; against a stretch of 9 letters it shares 8, 200 * 8 /
// 18, rounded to 89.
test.each([
  ['VOO', 'voo', 100, 100],
  ['VOO', 'VO', 80, 100],
  ['Technology', 'tecnology', 95, 89],
  [undefined, 'gold', 0, 0],
])('%s and %s are alike by %d, in part by %d', (one, other, whole, partial) => {
  expect([ratio(one, other), partialRatio(one, other)]).toEqual([whole, partial]);
});

// No ETF here has a risk score of 2, so a search that heeded the filter would find nothing. "bigs"
// scores 86 against the symbol BIG, short of the more than 90 that a symbol needs.
test.each([
  ['the symbol before a name', 'gold', 'GOLD MINE'],
  ['the country without its points', 'Us', 'BIG'],
  ['any tag, also misspelt', 'climete', 'WIND'],
  ['the asset class', 'bonds', 'DEBT'],
  ['the asset class under its older name', 'commodities', 'GOLD'],
  ['nothing that is only a little alike', 'bigs', ''],
])('a search finds %s, whatever the filters', (_, query, found) => {
  const sort = [{ sortBy: 'risk', orderBy: 'descending' }];
  expect(symbols(filterEtf(ETFS, { riskScore: ['2'] }, sort, query))).toBe(found);
});

// Values within one key are alternatives, while different keys must all pass. An empty list and
// the key `sort` narrow nothing.
test.each<[Filters, string]>([
  [{ 'asset-class': ['bonds', 'commodities'] }, 'GOLD DEBT'],
  [{ 'asset-class': ['equity'], riskScore: ['3'] }, 'BIG'],
  [{ category: ['Broad markets', 'broad'], geography: [], sort: ['risk'] }, 'MINE BIG WIND'],
  [{ category: ['View all'] }, symbols(ETFS)],
])('the filters %j leave %s', (filters, left) => {
  expect(symbols(filterEtf(ETFS, filters))).toBe(left);
});

// Over five years, descending: BIG (12) and GOLD (0) have that period, DEBT follows by its three
// years, MINE by its one year, then WIND by the year to date, and NEW comes last without any
// value. Equal risks keep the order of the list in both directions, as BIG and GOLD do.
test.each([
  ['risk', 'ascending', '5 yr', 'DEBT BIG GOLD WIND NEW MINE'],
  ['risk', 'descending', '5 yr', 'NEW MINE WIND BIG GOLD DEBT'],
  ['pastReturns', 'descending', '5 yr', 'BIG GOLD DEBT MINE WIND NEW'],
  ['pastReturns', 'ascending', '3 yr', 'DEBT BIG GOLD MINE WIND NEW'],
  ['pastReturns', 'descending', '1 yr', 'MINE GOLD DEBT BIG WIND NEW'],
  ['pastReturns', 'ascending', 'YTD', 'WIND MINE NEW BIG GOLD DEBT'],
  ['years', '3', '3 yr', symbols(ETFS)],
])('by %s, %s, over %s', (sortBy, orderBy, label, order) => {
  const sort = [
    { sortBy, orderBy },
    { sortBy: 'years', orderBy: '', label },
  ];
  expect(symbols(filterEtf(ETFS, {}, sort))).toBe(order);
});
