/*
 * Runs the portfolio selectors on small hand-built root states and checks which portfolios,
 * counts, cards, transactions and nudges come out. The builders below fill just the slices these
 * selectors read, and casts cover the rest, so a selector that starts to read another slice needs
 * it added to them. Only the pop-up test goes through the reducer, since its answer depends on
 * what the reducer records.
 */
import type { RootState } from '@/store/rootReducer';
import { initialState as user } from '@/store/user/slice';

import type { GroupedTransaction, Portfolio } from './records';
import {
  getHomepageCardList,
  getSlicedTransactions,
  getTransferablePortfoliosCount,
  getTransferPortfolios,
  selectIsMaturityPopupHandled,
  selectPortfolioNativeNudge,
} from './selectors';
import { initialState, portfolioReducer, setGuaranteedMaturityPopupVisibility } from './slice';

// The phone's storage needs React Native, and no selector here reads it.
jest.mock('@/services/storage/keyValueStorage', () => ({ keyValueStorage: {} }));

/**
 * The changes are spread last, so a case can replace the active status as well as add fields.
 */
const portfolio = (id: number, type: string, changes: Partial<Portfolio> = {}) =>
  ({ id, type, status: 'active', ...changes }) as Portfolio;

const stateWith = (portfolios: Portfolio[], appCountry = 'sg', features = {}) =>
  ({
    appReducer: { appCountry },
    portfolioReducer: { ...initialState, portfolios },
    userReducer: { ...user, accountConfig: { features } },
    atUserReducer: { wealthTransferablePortfolios: [{ portfolioId: 8 }] },
  }) as unknown as RootState;

/**
 * Seen from portfolio 1, each entry meets a different rule: 4 is a guaranteed one already active,
 * 5 hangs on a feature, 6 is dormant, 7 has an excluded template, and of the twins 8 and 9 the
 * brokerage lists just 8.
 */
const inSingapore = [
  portfolio(1, 'CORE_GROWTH'),
  portfolio(2, 'PLOVA', { status: 'inactive' }),
  portfolio(3, 'PLOVA_GUARANTEED_SGD', { status: 'inactive' }),
  portfolio(4, 'PLOVA_GUARANTEED_SGD'),
  portfolio(5, 'PLOVA_USD'),
  portfolio(6, 'REIT', { status: 'dormant' }),
  portfolio(7, 'CORE_GROWTH', { template: 'DADORI_VADI' }),
  portfolio(8, 'ACCREDITED_INVESTORS_USD'),
  portfolio(9, 'ACCREDITED_INVESTORS_USD'),
];

test.each([
  ['as a rule', {}, 1, true, [2, 3, 8]],
  ['from a text id, without guaranteed ones', {}, '1', false, [2, 8]],
  ['with US dollar cash', { PLOVA_FLEXI_USD_INTERNAL_TRANSFER: true }, 1, true, [2, 3, 5, 8]],
  ['from nowhere', {}, undefined, true, []],
])('money can move %s', (_, features, source, includeGuaranteed, ids) => {
  const state = stateWith(inSingapore, 'sg', features);
  const targets = getTransferPortfolios(state, source, includeGuaranteed);
  expect(targets.map(({ id }) => id)).toEqual(ids);
});

const inHongKong = [portfolio(1, 'PLOVA_HK_USD'), portfolio(2, 'CORE_GROWTH_HK')];

// Without a source neither the region's table nor the brokerage's list is asked, so 9 counts too:
// 1, 2, 3, 5, 8 and 9 make six. In Hong Kong both portfolios count, the source's own among them,
// and a PLOVA source adds one: 2 + 1 = 3.
test.each([
  ['sg', inSingapore, undefined, 6],
  ['hk', inHongKong, 'PLOVA_HK_USD', 3],
  ['hk', inHongKong, 'CORE_GROWTH_HK', 2],
  ['au', [], 'CORE_GROWTH', undefined],
])('partners of a transfer in %s', (country, portfolios, source, count) => {
  expect(getTransferablePortfoliosCount(stateWith(portfolios, country), source)).toBe(count);
});

test('one kind of REIT is enough not to be offered the other', () => {
  const cards = getHomepageCardList('sg')(stateWith([portfolio(1, 'REIT')]));
  expect(cards).toEqual([
    { id: 1, type: 'REIT', status: 'active' },
    { crossSell: 'PLOVA' },
    { crossSell: 'GLOBAL_EQUITY_100' },
  ]);
});

test('the latest transactions keep their days', () => {
  const rows = (count: number) => Array.from({ length: count }, () => ({ type: 'BUY' }));
  const groupedTransactions: Record<string, GroupedTransaction[]>[] = [
    { '2026-03-05': rows(2) },
    { '2026-03-04': rows(2) },
    { '2026-03-01': rows(5) },
  ];
  // No limit means three rows: two from the first day, one from the second, and the third day
  // drops out. A limit of 0 is kept as it is, because a default parameter replaces only undefined.
  const state = stateWith([portfolio(1, 'CORE_GROWTH', { groupedTransactions })]);
  const sizes = (limit?: number) =>
    getSlicedTransactions(state, 1, limit).map(({ date, data }) => [date, data.length]);
  expect(sizes()).toEqual([
    ['2026-03-05', 2],
    ['2026-03-04', 1],
  ]);
  expect(sizes(0)).toEqual([]);
});

test.each([
  ['CASH' as const, false, 1],
  ['SRS' as const, false, 0],
  ['CASH' as const, undefined, 0],
])('income funded from %s, eligible for payouts: %s', (fundSource, isEligibleForPayout, nudges) => {
  const eligibilityForCashPayout = { isEligibleForPayout, learnMoreLink: '' };
  const income = portfolio(1, 'INCOME_PRESERVE', { fundSource, eligibilityForCashPayout });
  expect(selectPortfolioNativeNudge(stateWith([income]), 1)).toHaveLength(nudges);
});

test('the pop-up at the end of a term is acted on for that term only', () => {
  const endsOn = (maturityDate: string) => ({
    ...initialState,
    portfolios: [
      portfolio(1, 'PLOVA_GUARANTEED_SGD', {
        guaranteedPortfolioDetails: { maturityDate },
      } as Partial<Portfolio>),
    ],
  });
  const first = endsOn('2026-05-04');
  const handled = portfolioReducer(first, setGuaranteedMaturityPopupVisibility(1));
  // Keeps what the reducer recorded for the first term but swaps in a portfolio with a later end
  // date, as when a new term follows.
  const next = { ...handled, portfolios: endsOn('2026-08-04').portfolios };
  const isHandled = (state: typeof first) =>
    selectIsMaturityPopupHandled({ portfolioReducer: state } as RootState, 1);
  expect([first, handled, next].map(isHandled)).toEqual([false, true, false]);
});
