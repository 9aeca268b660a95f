import { fundingAddFunds } from '@/constants/endpoints/funding-add-funds';
import { fundingRecurring } from '@/constants/endpoints/funding-recurring';
import { fundingWithdrawals } from '@/constants/endpoints/funding-withdrawals';
import { goalsKids } from '@/constants/endpoints/goals-kids';
import { tradeOrders } from '@/constants/endpoints/trade-orders';
import { wealthCreate } from '@/constants/endpoints/wealth-create';
import { wealthGuaranteedCash } from '@/constants/endpoints/wealth-guaranteed-cash';
import { routes } from '@backend/http/service';
import '@backend/routes';

import { orders } from './orders';
import { portfolios } from './portfolios';
import { recurring } from './recurring';
import { transfers } from './transfers';
import type { Step } from './tryEach';

/** The endpoints of these areas move money or place orders, but for those below. */
const areas = {
  ...fundingAddFunds,
  ...fundingRecurring,
  ...fundingWithdrawals,
  ...goalsKids,
  ...tradeOrders,
  ...wealthCreate,
  ...wealthGuaranteedCash,
};

const movesNothing: readonly Step['request'][] = [
  'POST FETCH_FOREX_RATE',
  'POST FETCH_ORDER_ESTIMATE',
  'POST FETCH_BASKET_ORDER_ESTIMATE',
  'POST FETCH_CUSTOM_BASKET_ORDER_ESTIMATE',
  'POST FETCH_PRICING',
  'POST RE_SIGN_CONTRACT',
  'POST CASH_RATE_CONFIRMATION',
  'PATCH INCOME_REBALANCE_CONSENT',
  // The accounts that money may come from or go to
  'POST MANDATE_CREATION',
  'POST BANK_DETAIL',
  'PATCH BANK_DETAIL',
  // How later deposits are divided. A transfer by the plan counts once it is submitted.
  'PATCH PORTFOLIO_BASKET',
  'POST TRANSFER_SUMMARIES',
  // What is counted towards a goal, and for whom
  'PATCH UPDATE_INVESTMENTS',
  'DELETE DELETE_GOAL',
  'POST GET_ALL_KIDS',
  'PATCH GET_ALL_KIDS',
  'DELETE GET_ALL_KIDS',
];

test('every request that moves money is tried', () => {
  const steps = Object.values({ ...orders, ...transfers, ...recurring, ...portfolios });
  const tried = new Set<string>(steps.map(({ request }) => request));
  const writing = routes
    .filter(({ key, method }) => key in areas && method !== 'GET')
    .map(({ key, method }) => `${method} ${key}`);
  const untried = writing.filter((request) => !tried.has(request));
  expect(untried.sort()).toEqual(movesNothing.toSorted());
});
