import { cleanupAsync } from '@testing-library/react-native';

import { ActRoutes as A, type RouteName, Routes as R } from '@/constants/routes';
import { crashReporter } from '@/platform/crashReporter';
import { getStore } from '@/store/access';
import { openInstead, openScreen } from '@/testing/openScreen';
import { readPage } from '@/testing/page';
import type { Backend } from '@backend/index';

import { account, money, type Rows, trade, wealth } from './rows';

const rows: Rows = { ...trade, ...wealth, ...money, ...account };

/** The pages that show what belongs to the customer, or what is on offer */
const PAGES: RouteName[] = [
  // It takes away the home's "New".
  R.PORTFOLIO_INSIGHTS,
  A.NOTIFICATIONS,
  A.BANK_DETAILS,
  R.NEW_BANK_LIST,
  A.FUND_WITHDRAWAL,
  R.ADD_FUNDS,
  R.AUTO_INVEST_LIST,
  R.AUTO_INVEST_DETAILS,
  A.ORDERS,
  A.HOLDINGS_STOCK,
  A.HOLDINGS,
  A.OPTION_HOLDINGS,
  A.DIVIDENDS,
  A.REALIZED_RETURNS,
  A.PERFORMANCE_SCREEN,
  A.PORTFOLIO_SCREEN,
  A.TARGET_PRICE_ALERT,
  A.TRANSFER_HISTORY,
  A.CONVERSION_HISTORY,
  A.INTEREST_INCOME_DASHBOARD,
  A.MONTHLY_STATEMENTS,
  A.TRADE_CONFIRMATIONS,
  R.ACCOUNT_STATEMENTS,
  R.MANAGE_FAMILY_SCREEN,
  R.PORTFOLIO_CARDS,
  R.ACTIVE_PORTFOLIO,
  R.COMPOSITION,
  R.CASH_REBATES,
  R.DIVIDENDS,
  R.FEES_PAID,
  R.PAYOUT_DIVIDEND_HISTORY,
  R.REBALANCING_HISTORY,
  R.TRANSACTIONS,
  R.DASHBOARD,
  A.STOCK_DETAILS,
  A.STOCK_EVENTS,
  A.DAILY_TOP_MOVERS,
  A.TOP_MOVERS_SCREEN,
  A.COLLECTION,
  A.SMART_BASKET_DETAILS,
  R.CHOOSE_PORTFOLIO_NEW,
];
/** Tabs of their own in Australia */
const TABS: RouteName[] = [A.TAB_HOME, A.DISCOVER, A.WATCHLIST];

/** The rest are texts and settings. */
const RECORDS =
  /notifications|bank|standing-instructions|account\/(portfolios|statements)|children|\/trade\/\d+\/|tavrel\/(orders|portfolios\/\d+\/)|discover|collections|movers|securities|pulse|catalogue(\/dashboard)?$/;

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The same answer with a null and an almost empty record in each of its lists, and no word of what can be withdrawn */
function spoil(part: unknown): unknown {
  if (Array.isArray(part)) {
    const [first, ...others] = part.map(spoil);
    if (!isRecord(first)) return part;
    return [first, null, Object.keys(first).length > 1 ? { id: 999 } : { none: null }, ...others];
  }
  if (!isRecord(part)) return part;
  return Object.fromEntries(
    Object.entries(part)
      .filter(([key]) => key !== 'withdrawableAmounts')
      .map(([key, value]) => [key, spoil(value)]),
  );
}

function spoilAnswers(backend: Backend) {
  const answer = backend.fetch;
  backend.fetch = async (request) => {
    const response = await answer(request);
    const isSpoilt = request.method === 'GET' && RECORDS.test(new URL(request.url).pathname);
    return isSpoilt ? Response.json(spoil(await response.json()), response) : response;
  };
}

async function readPages(who: string, pages: RouteName[], prepare?: (backend: Backend) => void) {
  await openScreen(who, A.NOTIFICATIONS, {}, prepare);
  const words: Record<string, string[]> = {};
  for (const route of pages) {
    const given = rows[route];
    await openInstead(route, typeof given === 'function' ? given(getStore().getState()) : given);
    words[route] = readPage().words;
  }
  await cleanupAsync();
  return words;
}

const REPORT = expect.objectContaining({ text: 'Broken records were left out' });

test('a broken record is left out and reported, and the page shows the others', async () => {
  const readAll = async (prepare?: (backend: Backend) => void) => [
    await readPages('mei', PAGES, prepare),
    await readPages('olivia', TABS, prepare),
  ];
  const asEver = await readAll();
  expect(crashReporter.records).not.toContainEqual(REPORT);
  expect(await readAll(spoilAnswers)).toEqual(asEver);
  expect(crashReporter.records).toContainEqual(REPORT);
});
