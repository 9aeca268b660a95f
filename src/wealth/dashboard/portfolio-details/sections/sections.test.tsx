/*
 * Opens the portfolio details for a test account and checks which cards appear, what they say and
 * where they lead. Most tests open a portfolio, overwrite fields of its record in the store and
 * look at the screen again. Cards are found by their link role and title, as a user of a screen
 * reader would find them.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import { setPortfolioDetails } from '@/store/portfolio/slice';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

/**
 * CASH is opened with the account 'mei', the others with the default one. An id that the account
 * doesn't hold makes openDetails throw.
 */
const [CORE, INCOME, CUSTOM, CASH] = [100301, 100302, 100304, 100107];

/** Opens the details, and answers a way to change their record. */
async function openDetails(portfolioId: number, account = 'siti') {
  const { store } = await openScreen(account, Routes.ACTIVE_PORTFOLIO, { portfolioId });
  const held = getPortfolio(store.getState(), portfolioId);
  if (!held) throw new Error(`${portfolioId} isn't held`);
  // Each change is laid over the record as it was at opening, not over the change before. Fields
  // that should persist have to be passed again.
  return async (fields: Partial<Portfolio>) => {
    act(
      () => void store.dispatch(setPortfolioDetails({ portfolioId, data: { ...held, ...fields } })),
    );
    await settle();
  };
}
/**
 * Matches the start of the name in any case, so text after the title doesn't matter. The title
 * becomes part of a pattern, so special characters in it would need escaping. This one gives null
 * for a missing card, for checks of absence; getCard throws.
 */
const card = (title: string) => screen.queryByRole('link', { name: new RegExp(`^${title}`, 'i') });
const getCard = (title: string) => screen.getByRole('link', { name: new RegExp(`^${title}`, 'i') });

test.each([
  ['Composition', Routes.COMPOSITION, { id: INCOME }],
  ['Rebalancing history', Routes.REBALANCING_HISTORY, { portfolioId: INCOME }],
  ['Transactions', Routes.TRANSACTIONS, { id: INCOME }],
  ['Dividends', Routes.DIVIDENDS, { dividendsBySecurity: expect.any(Array) }],
  ['Fees paid', Routes.FEES_PAID, { id: INCOME }],
])('the card "%s" opens %s', async (title, name, params) => {
  await openDetails(INCOME);
  fireEvent.press(getCard(title));
  await settle();
  // A partial match: the route may carry more params than the table lists.
  expect(navigation.getCurrentRoute()).toMatchObject({ name, params });
});

test('only money that is there waits to be invested', async () => {
  const change = await openDetails(CASH, 'mei');
  // Without a description the row counts as money, not as a fund.
  const holdings = [{ displayName: 'Cash', percentage: 100 }];
  await change({ holdings });
  expect(screen.getByText('Why do I see only cash here')).toBeOnTheScreen();
  // The holdings are the same, so it is the nav of 0 that takes the button away.
  await change({ holdings, nav: 0 });
  expect(screen.queryByText('Why do I see only cash here')).toBeNull();
});

test('the payout card has two rows, the first for a payout that is due', async () => {
  const change = await openDetails(INCOME);
  // Gives payouts of 3, 2 and 1 for March, February and January, the latest first.
  const all = [3, 2, 1].map((month) => ({ date: `2026-0${month}-05`, amount: month }));
  const next = { date: '2026-04-05', amount: 12.5 };
  await change({ dividendOption: 'PAYOUT', dividendPayout: { total: 6, all, nextMonth: next } });
  // The pattern ends right after March's US$3.00, so a third row for February would fail it.
  expect(getCard('Payout history')).toHaveTextContent(
    /5 Apr 2026Next payout\*US\$12\.505 Mar 2026Monthly dividend payoutUS\$3\.00$/,
  );
  // With REINVEST nothing is due, though nextMonth is still there, and two past payouts fill the
  // card.
  await change({ dividendOption: 'REINVEST', dividendPayout: { total: 6, all, nextMonth: next } });
  expect(within(getCard('Payout history')).getAllByText('Monthly dividend payout')).toHaveLength(2);
  // An amount of 0 isn't due, and an income portfolio ignores nextQuarter. With no past payouts
  // either, the card goes.
  await change({
    dividendOption: 'PAYOUT',
    dividendPayout: { total: 0, all: [], nextMonth: { ...next, amount: 0 }, nextQuarter: next },
  });
  expect(card('Payout history')).toBeNull();
});

test('fees show the last complete month and rebates their total, unless that is nothing', async () => {
  const change = await openDetails(CORE);
  const march = { month: '2026-03-01', fee: 1 };
  const cashRebates = [{ month: '2026-03-01', endDate: '2026-03-09', cashRebatePaid: 1 }];
  await change({
    mgmtFees: [march, { month: '2026-02-01', fee: 2 }],
    cashRebates,
    totalCashRebate: 0.004,
  });
  // February's fee is expected although March comes first in the list.
  expect(getCard('Fees paid')).toHaveTextContent(/Feb 2026.*\$2\.00/);
  // A total of 0.004 is less than a cent but not nothing, so the card stays and reads <0.01.
  expect(getCard('Rebates')).toHaveTextContent(/\$<0\.01/);
  // February's fee of 0 hides the fees card, even with a fee of 1 for March.
  await change({
    mgmtFees: [march, { month: '2026-02-01', fee: 0 }],
    cashRebates,
    totalCashRebate: 0,
  });
  expect(card('Fees paid')).toBeNull();
  expect(card('Rebates')).toBeNull();
});

test('a custom portfolio tells of a fresh rebalance, has no history, and cannot be edited during a change', async () => {
  const change = await openDetails(CUSTOM);
  expect(screen.getByRole('button', { name: 'Edit composition' })).toBeOnTheScreen();
  // Today's date as YYYY-MM-DD in UTC keeps the rebalance fresh on whatever day the test runs.
  const date = new Date().toISOString().slice(0, 10);
  await change({
    customRebalancing: 'IN_PROGRESS',
    rebalanceHistory: [{ date, preRebalanceDR: 1, selectedDR: 1 }],
  });
  expect(screen.getByTestId('rebalancing_card')).toBeOnTheScreen();
  expect(card('Rebalancing history')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Edit composition' })).toBeNull();
});
