import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { AlertType } from '@/constants/trade';
import type { Basket } from '@backend/fixtures/baskets';
import type { World } from '@backend/world';
import { total } from '@backend/world/core/money';
import type { Customer } from '@backend/world/customer/customers';
import { DAY, nextTrade } from '@backend/world/market/hours';
import { expiryDates, optionContracts } from '@backend/world/market/options';

import { accountOf, type BrokerageAccount, cashOf } from './accounts';
import { addAlert } from './alerts';
import { assetOf } from './assets';
import { addBundle } from './bundles';
import { type Goal, saveGoal } from './goals';
import { setInterest } from './interest';
import { currencyOfOrder, isOpenOrder, ordersOf } from './orders';
import {
  limitOrder,
  marketOrder,
  type PastContract,
  type PastOrder,
  payIn,
  placePast,
  playContract,
  playDayTrade,
  playOrder,
} from './pastOrders';
import type { OrderDraft } from './placing';
import { addRecurring } from './recurring';
import { freeCash } from './reserve';
import { addWatchlist } from './watchlists';

/** What somebody had done in their brokerage account before the world began. */
export interface PastBrokerage {
  isInterestOptedIn?: boolean;
  isBlocked?: boolean;
  deposits: { amount: number; currency: Currency; daysAgo: number }[];
  /** Bought for an amount or by units; sold when the side says so. */
  trades: { security: string; units: number; daysAgo: number; side?: 'SELL' }[];
  /** The contract in the middle of those that were on offer then. */
  options?: { underlying: string; type: 'CALL' | 'PUT'; contracts: number; daysAgo: number }[];
  /** Still waiting for their price, as part of what it is now. */
  limits?: { security: string; units: number; price: number }[];
  contracts?: PastContract[];
  /** Bought and sold again within a day. */
  dayTrades?: { security: string; units: number; daysAgo: number }[];
  orders?: PastOrder[];
  /** What is left beside the open orders, whatever all of this has cost. */
  idleDollars?: number;
  recurring?: { security: string; value: number; rule: string }[];
  watchlists?: Record<string, string[]>;
  alerts?: { security: string; type: AlertType; value: number }[];
  bundles?: Basket[];
  goal?: Omit<Goal, 'since'> & { daysAgo: number };
}

type Play = (daysAgo: number, run: () => void) => void;

function playTrades(world: World, customer: Customer, past: PastBrokerage, play: Play): void {
  const order = (draft: OrderDraft) => void placePast(world, customer, draft);
  const market = (asset: string, units: number, side?: 'SELL') =>
    order(marketOrder(asset, units, side));
  for (const { security, units, daysAgo, side } of past.trades)
    play(daysAgo, () => {
      // Somebody who knows when the market is open.
      const opening = nextTrade(world, assetOf(security).country);
      world.jobs.at(opening, () => market(security, units, side));
    });
  for (const { underlying, type, contracts, daysAgo } of past.options ?? [])
    play(daysAgo, () =>
      world.jobs.at(nextTrade(world, 'US'), () => {
        const { security } = assetOf(underlying);
        const offered = optionContracts(world, security, expiryDates(world)[3] ?? '');
        const found = offered.filter((one) => one.type === type);
        const middle = found[Math.floor(found.length / 2)];
        if (middle) market(middle.id, contracts);
      }),
    );
  for (const { security, units, price } of past.limits ?? [])
    play(0, () => order(limitOrder(security, units, price)));
  past.contracts?.forEach((contract, index) => playContract(world, customer, contract, index));
  past.dayTrades?.forEach((trade) => playDayTrade(world, customer, trade));
  past.orders?.forEach((one) => playOrder(world, customer, one));
}

/** Pays in or out until so much is there that no order needs. */
export function setFreeCash(
  world: World,
  account: BrokerageAccount,
  currency: Currency,
  amount: number,
): void {
  // Open orders that had to draw on other currencies take what comes in first.
  const held = total(
    ordersOf(world, account.id)
      .filter(isOpenOrder)
      .filter((order) => currencyOfOrder(order) === currency)
      .map(({ hold }) => hold),
  );
  const uncovered = held.minus(cashOf(world, account)[currency]);
  if (amount > 0 && uncovered.gt(0)) payIn(world, account, uncovered, currency);
  payIn(world, account, new Big(amount).minus(freeCash(world, account)[currency]), currency);
}

/** Plays it by the same rules as everything that follows. */
export function playBrokerage(world: World, customer: Customer, past: PastBrokerage): void {
  const account = accountOf(world, customer);
  const play: Play = (daysAgo, run) => world.jobs.at(world.start - daysAgo * DAY, run);
  for (const { amount, currency, daysAgo } of past.deposits)
    play(daysAgo, () => payIn(world, account, new Big(amount), currency));
  if (past.isInterestOptedIn)
    play(Math.max(...past.deposits.map(({ daysAgo }) => daysAgo)), () =>
      setInterest(world, account, true),
    );
  playTrades(world, customer, past, play);
  play(0, () => {
    account.isBlocked = past.isBlocked ?? false;
    if (past.idleDollars !== undefined) setFreeCash(world, account, 'USD', past.idleDollars);
    for (const { security, value, rule } of past.recurring ?? [])
      addRecurring(world, customer, {
        parts: [{ asset: security, percentage: 100 }],
        value: new Big(value),
        rule,
      });
    for (const { security, type, value } of past.alerts ?? [])
      addAlert(world, account, { asset: security, type, value: new Big(value) });
  });
  for (const [name, ids] of Object.entries(past.watchlists ?? {}))
    addWatchlist(world, account.id, name, ids);
  for (const bundle of past.bundles ?? []) addBundle(world, account.id, bundle);
  if (past.goal) {
    const { daysAgo, ...goal } = past.goal;
    saveGoal(world, account, { ...goal, since: world.start - daysAgo * DAY });
  }
}
