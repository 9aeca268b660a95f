/*
 * Runs the goal selectors on one hand-made state, with a security that the goal names but the
 * account lacks, and a holding outside the goal.
 */
import type { RootState } from '@/store/rootReducer';

import {
  selectGoalLinkedSecurites,
  selectGoalUnlinkedHoldingsData,
  selectrecurringOrdersForGoalLinkedInvestment,
} from './goalSelectors';

const inUS = (...tickers: string[]) => tickers.map((ticker) => ({ ticker, country: 'US' }));

test('a goal counts what the account holds of its securities', () => {
  const securities = ['MSFT', 'GONE', 'AAPL'].map((symbol) => ({ symbol, country: 'US' }));
  const state = {
    goalReducer: { goal: { securities } },
    atPortfolioReducer: { holdings: inUS('AAPL', 'VOO', 'MSFT') },
    atRecurringReducer: {
      upcomingRecurringData: { upcomingRecurringOrders: inUS('GONE', 'AAPL', 'VOO') },
    },
  } as unknown as RootState;
  expect(selectGoalLinkedSecurites(state)).toEqual(['MSFT:US', 'AAPL:US']);
  expect(selectGoalUnlinkedHoldingsData(state)).toEqual(inUS('VOO'));
  // GONE has an order and belongs to the goal but isn't held, so its order is left out; VOO is
  // held but not linked.
  expect(selectrecurringOrdersForGoalLinkedInvestment(state)).toEqual(inUS('AAPL'));
});
