import { setUserInfoData } from '@/store/actions';
import type { UserInfo } from '@/store/user/records';

import { getFxRates } from './fxRates';
import {
  atPortfolioReducer,
  fetchHoldingsAction,
  fetchTransferHistoryAction,
  fetchWithdrawableBalanceAction,
  initialState,
  setReportingCurrency,
} from './slice';

test.each([
  [{ '(USD, SGD)': '1.25' }, { USD: { USD: 1, SGD: 1.25 }, SGD: { SGD: 1, USD: 0.8 } }],
  [
    { '(USD, SGD)': '1.25', '(USD, HKD)': '8' },
    { USD: { USD: 1, SGD: 1.25, HKD: 8 }, SGD: { SGD: 1, USD: 0.8 }, HKD: { HKD: 1, USD: 0.125 } },
  ],
  [{ '(USD, SGD)': '0', '(USD, HKD)': '' }, {}],
  [
    { '(USD, AUD)': '1.52', '(AUD, USD)': '0.6579' },
    { USD: { USD: 1, AUD: 1.52 }, AUD: { AUD: 1, USD: 0.6579 } },
  ],
])('%j becomes a table of both directions', (rates, table) => {
  expect(getFxRates(rates)).toEqual(table);
});

test('transfers show what arrived after tax', () => {
  const transfer = { id: '1', type: 'CASH_DIVIDEND', status: 'COMPLETED' as const, date: '' };
  const { transferHistory } = atPortfolioReducer(
    initialState,
    fetchTransferHistoryAction({
      data: {
        'March 2026': [
          { ...transfer, currency: 'USD', value: 0.3, tax: 0.1 },
          { ...transfer, currency: 'USD', value: 5, tax: 0 },
        ],
      },
    }),
  );
  expect(transferHistory['March 2026']).toMatchObject([
    { value: 0.2, tax: 0.1, dividend: 0.3 },
    { value: 5, dividend: 5 },
  ]);
});

test('options are held apart, and a currency without cash counts as nothing', () => {
  const holding = { ticker: 'X', country: 'US', currency: 'USD', units: 1 };
  const holdings = ['DERIVATIVE', 'CRYPTO'].map((assetClass) => ({ ...holding, assetClass }));
  let state = atPortfolioReducer(
    initialState,
    fetchHoldingsAction({ data: { holdings } } as Parameters<typeof fetchHoldingsAction>[0]),
  );
  expect([state.holdings, state.optionsHoldings]).toEqual([[holdings[1]], [holdings[0]]]);
  state = atPortfolioReducer(state, fetchWithdrawableBalanceAction({ data: { USD: '12.5' } }));
  expect(state.withdrawableBalance).toEqual({ USD: 12.5, SGD: 0, HKD: 0, AUD: 0 });
});

test('totals go with their currency, also when another phone has changed it', () => {
  const totals = { pendingBalance: 5 } as typeof initialState.topCardData;
  const changed = atPortfolioReducer(
    initialState,
    setReportingCurrency({ reportingCurrency: 'SGD' }),
  );
  const loadInfo = (reportingCurrency: string) =>
    atPortfolioReducer(
      { ...changed, topCardData: totals },
      setUserInfoData({ reportingCurrency } as UserInfo),
    );
  expect(loadInfo('SGD')).toMatchObject({ reportingCurrency: 'SGD', topCardData: totals });
  expect(loadInfo('USD')).toMatchObject({ reportingCurrency: 'USD', topCardData: null });
});
