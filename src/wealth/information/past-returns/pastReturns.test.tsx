/*
 * Opens the past-returns and dividend screens against a fake backend and compares what they show
 * with the figures in the store. Failed requests are queued as one-off faults, so that pressing
 * Retry meets a working backend. The last test renders the dividend table alone with made-up data,
 * to pin down its empty cells and dashes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { makeStore } from '@/store/makeStore';
import { openScreen } from '@/testing/openScreen';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import type { PastReturn } from '@/wealth/catalogue/store/records';
import { getAnnualReturn } from '@/wealth/catalogue/store/returnSelectors';
import { getDividendData, getTypeRecord } from '@/wealth/catalogue/store/selectors';
import { portfolioDataFetched } from '@/wealth/catalogue/store/slice';

import { BRMultiScrollTableFragmentTestIDs } from './BRMultiScrollTableFragment';
import { DividendThemeTableFragment } from './DividendThemeTableFragment';

/**
 * getByRole throws unless exactly one element matches, so a press also proves that the control is
 * there and unambiguous.
 */
async function press(role: string, name: string | RegExp) {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}
/**
 * Two decimals, as the screens print them: 8.5 becomes "8.50%". A missing return becomes "NaN%",
 * so the look-up fails instead of passing unnoticed.
 */
const percent = (returns: unknown) => `${Number(returns).toFixed(2)}%`;

// The columns are account, type, title of the chart's tab, whether the table has a benchmark
// column, and legacyView. GLOBAL is the mixed case: compared in the chart, but not in the table.
test.each([
  ['mei', T.CORE_GROWTH, 'Compare', true, false],
  ['mei', T.GLOBAL, 'Compare', false, false],
  ['mei', T.REITS100, 'Compare', true, true],
  ['yuki', T.CORE_GROWTH_HK, 'History', false, false],
])(
  '%s sees the year of %s alike in %s and in the table',
  async (account, portfolioType, chartTab, hasBenchmarkColumn, legacyView) => {
    const { store } = await openScreen(account, Routes.PAST_RETURNS, { portfolioType, legacyView });
    const year = percent(getAnnualReturn(store.getState(), portfolioType, 1));
    expect(screen.getByRole('tab', { name: chartTab })).toBeSelected();
    expect(screen.getByRole('tab', { name: 'Max' })).toBeSelected();
    await press('tab', '1Y');
    expect(screen.getByText(year)).toBeOnTheScreen();
    await press('tab', 'Trailing');
    expect(screen.getAllByText(year)).not.toHaveLength(0);
    expect(screen.queryByRole('button', { name: 'About the benchmark' }) !== null).toBe(
      hasBenchmarkColumn,
    );
  },
);

test('without a series in its record the chart asks for one, and says when that fails', async () => {
  const portfolioType = T.CORE_GROWTH;
  const { store, backend } = await openScreen('mei', Routes.PAST_RETURNS, { portfolioType });
  // The record is spread last, so its own defaultRisk replaces the 15.
  const record = { defaultRisk: 15, ...getTypeRecord(store.getState(), portfolioType) };
  // Queued before the dispatch, because taking the series out of the record is what makes the
  // chart send its request.
  backend.faults.next('MONTHLY_PAST_RETURNS_API', { status: 500 });
  act(() => {
    const data = { [portfolioType]: { ...record, pastValues: undefined } };
    store.dispatch(portfolioDataFetched({ data }));
  });
  await settle();
  await press('button', 'Retry');
  expect(screen.getByText(/^Growth of 10,000/)).toBeOnTheScreen();
});

test('the dividends load at the second try, and the portfolio can be chosen there', async () => {
  const onSubmit = jest.fn();
  // The fault is set in openScreen's callback rather than afterwards, as the first load is the one
  // that has to fail.
  const { store } = await openScreen(
    'mei',
    Routes.DIVIDEND_YIELD,
    { portfolioType: T.REITS100, onSubmit: toRouteCallback(onSubmit), goBackOnSubmit: true },
    ({ faults }) => faults.next('PORTFOLIOS_DATA_API', { status: 500 }),
  );
  await press('button', 'Retry');
  // Read after the retry, since the store has no dividends from the failed load. The list runs
  // from the newest year to the oldest, so finding its last year shows that the table goes to the
  // end.
  const oldest = getDividendData(store.getState(), T.REITS100).pastDividend.at(-1);
  expect(screen.getByText(String(oldest?.year))).toBeOnTheScreen();
  await press('button', /invest/i);
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(navigationRef.getCurrentRoute()?.name).not.toBe(Routes.DIVIDEND_YIELD);
});

// The portfolio's periods, 3 and 2, set the columns. The fund has only period 2, so its cell for 3
// holds no text at all, whereas the portfolio's 0 for period 2 prints a dash.
test('a young fund has empty cells, and a return of 0 is a dash', async () => {
  const of = (period: number, returns: number): PastReturn => ({
    period,
    returns,
    displayText: '',
    year: `Last ${period} yrs`,
  });
  const Page = () => (
    <DividendThemeTableFragment
      downsideRisk={15}
      pastPerformance={{ ovra: { 15: { 'annualized return': [of(3, 3.1), of(2, 0)] } } }}
      compositionData={[
        { displayName: 'Bullion', symbol: 'gld', assetKey: 'Gold', pastPerformance: [of(2, -2.5)] },
      ]}
    />
  );
  renderScreen(makeStore(), Page);
  const rows = await screen.findAllByTestId(BRMultiScrollTableFragmentTestIDs.DATA_ROW);
  expect(rows).toHaveLength(2);
  // The last "-" is the cell for the return of 0, not a minus sign.
  expect(rows[0]).toHaveTextContent('Total3.10%-');
  // A single figure follows the name, so the cell for 3 years is empty; here the "-" is the minus
  // of -2.5.
  expect(rows[1]).toHaveTextContent(/^BullionGold • GLD-2.50%$/i);
  expect(screen.getByText(/^3 yrs$/i)).toBeOnTheScreen();
});
