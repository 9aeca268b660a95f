/*
 * Opens the money lists the way a user does, from the portfolio's own screen, and compares what is
 * written with the portfolio in the store. Two further tests put in their own fees and let the
 * details request fail. The store is read after the section has settled, so the expected values
 * are those that the screen was drawn from.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { getStore } from '@/store/access';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import { setPortfolioDetails } from '@/store/portfolio/slice';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

const { ACTIVE } = PortfolioStatusEnum;
/**
 * The income portfolio pays monthly and the other quarterly, so the two cover both payout labels.
 */
const [REIT, INCOME] = [100_103, 100_104];

/**
 * It settles twice: first so that the section links are there to press, then so that the opened
 * list has its data.
 */
async function openSection(portfolioId: number, title: RegExp) {
  const { store } = await openScreen('mei', Routes.ACTIVE_PORTFOLIO, { portfolioId });
  await settle();
  fireEvent.press(screen.getByRole('link', { name: title }));
  await settle();
  return getPortfolio(store.getState(), portfolioId);
}

test('the running rebate has its end date and a written zero, and the bar leads back', async () => {
  const portfolio = await openSection(INCOME, /^rebates/i);
  // The pattern fits a text like "31 Mar 2026 (up to)". Just one may be found, as later rebates
  // carry a month alone.
  expect(screen.getAllByText(/^\d+ \w{3} \d{4} \(up to\)$/)).toHaveLength(1);
  expect(screen.getByText('US$0.00')).toBeTruthy();
  expect(screen.getByText(`US$${portfolio?.totalCashRebate?.toFixed(2)}`)).toBeTruthy();

  fireEvent.press(screen.getByRole('button', { name: /back/i }));
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.ACTIVE_PORTFOLIO);
});

test.each([
  [INCOME, 'Monthly dividend payout'],
  [REIT, 'Quarterly dividend payout'],
])('%s lists every “%s”; the next one stays out of the total', async (id, label) => {
  const payouts = (await openSection(id, /^payout history/i))?.dividendPayout;
  // getAllByText throws when nothing matches, so missing payouts fail the test in spite of the
  // fallback to 0.
  expect(screen.getAllByText(label)).toHaveLength(payouts?.all.length ?? 0);
  expect(screen.getByText('Next payout*')).toBeTruthy();
  // The screen adds up the payouts itself, while this is the stored total, so the two must agree.
  const total = payouts?.total.toLocaleString('en', { minimumFractionDigits: 2 });
  expect(screen.getByText(String(total))).toBeTruthy();
});

test('dividends are listed by security', async () => {
  const portfolio = await openSection(INCOME, /^dividends/i);
  expect(screen.getAllByTestId(/dividend_row$/)).toHaveLength(
    portfolio?.dividendsBySecurity?.length ?? 0,
  );
});

test('fees add up; a zero, a tiny fee and a month that is none are all written', async () => {
  const portfolio = await openSection(INCOME, /^fees paid/i);
  // One entry for each special case: a plain amount, one below a cent, a zero, and a month that is
  // no date.
  const mgmtFees = [
    { month: '2026-03-01', fee: 1234.5 },
    { month: '2026-02-01', fee: 0.004 },
    { month: '2026-01-01', fee: 0 },
    { month: 'soon', fee: 2 },
  ];
  const data = { ...portfolio, mgmtFees } as Portfolio;
  // The braces of a block aren't needed: void drops what dispatch returns, so act gets no value
  // and runs synchronously.
  act(() => void getStore().dispatch(setPortfolioDetails({ portfolioId: INCOME, data })));
  // The sum is 1236.504. The tiny fee is written as "<0.01" on its own row and disappears in the
  // rounding of the total.
  for (const text of ['Mar 2026', 'US$<0.01', 'US$0.00', 'soon', 'US$1,236.50'])
    expect(screen.getByText(text)).toBeTruthy();
});

// Each pattern fits figures that appear once the details are there. For payouts it finds the
// tiles, as that total has no currency sign.
test.each([
  [Routes.COMPOSITION, { id: INCOME }, /%$/],
  [Routes.CASH_REBATES, { portfolioId: INCOME }, /^US\$/],
  [Routes.FEES_PAID, { id: INCOME, currency: 'USD', type: 'INCOME', status: ACTIVE }, /^US\$/],
  [
    Routes.PAYOUT_DIVIDEND_HISTORY,
    { id: INCOME, currency: 'USD', type: 'INCOME', status: ACTIVE },
    /^US\$/,
  ],
] as const)('%s without the details says so, and loads them', async (route, params, figure) => {
  // The fault is set before the screen opens and hits just the next details request, so the retry
  // below gets a real answer.
  await openScreen('mei', route, params, (backend) =>
    backend.faults.next('ACCOUNT_PORTFOLIO_DETAILS', { status: 500 }),
  );
  expect(screen.queryByText(figure)).toBeNull();
  expect(screen.queryByText('Total')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await settle();
  expect(screen.getAllByText(figure)).not.toHaveLength(0);
});
