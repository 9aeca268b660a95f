import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { AlertType } from '@/constants/trade';
import type { Basket } from '@backend/fixtures/baskets';
import type { World } from '@backend/world';
import { everyMonth } from '@backend/world/core/repeat';
import type { Customer } from '@backend/world/customer/customers';
import { send } from '@backend/world/funding/transit';
import { DAY, nextTrade } from '@backend/world/market/hours';
import { expiryDates, optionContracts } from '@backend/world/market/options';

import { accountOf } from './accounts';
import { addAlert } from './alerts';
import { assetOf } from './assets';
import { addBundle } from './bundles';
import { payInterest } from './events';
import { type OrderDraft, placeOrder } from './placing';
import { addRecurring } from './recurring';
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
  recurring?: { security: string; value: number; rule: string }[];
  watchlists?: Record<string, string[]>;
  alerts?: { security: string; type: AlertType; value: number }[];
  bundles?: Basket[];
}

type Play = (daysAgo: number, run: () => void) => void;

function playTrades(world: World, customer: Customer, past: PastBrokerage, play: Play): void {
  const order = (draft: OrderDraft) => void placeOrder(world, customer, draft);
  const market = (asset: string, units: number, side: 'BUY' | 'SELL' = 'BUY') =>
    order({
      side,
      type: 'MARKET',
      parts: [{ asset, percentage: 100 }],
      units: new Big(units),
    });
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
    play(0, () =>
      order({
        side: 'BUY',
        type: 'LIMIT',
        parts: [{ asset: security, percentage: 100 }],
        units: new Big(units),
        price: new Big(price),
        timeInForce: 'GTC',
      }),
    );
}

/** Plays it by the same rules as everything that follows. */
export function playBrokerage(world: World, customer: Customer, past: PastBrokerage): void {
  const account = accountOf(world, customer);
  account.isInterestOptedIn = past.isInterestOptedIn ?? false;
  const play: Play = (daysAgo, run) => world.jobs.at(world.start - daysAgo * DAY, run);
  for (const { amount, currency, daysAgo } of past.deposits)
    play(
      daysAgo,
      () =>
        void send(
          world,
          {
            owner: customer.id,
            kind: 'deposit',
            from: 'outside',
            to: `cash:${account.id}`,
            amount: new Big(amount),
            currency,
            method: 'FAST_GIRO',
          },
          [['completed', 0]],
        ),
    );
  play(Math.max(...past.deposits.map(({ daysAgo }) => daysAgo)), () =>
    everyMonth(world, 1, () => {
      payInterest(world, account);
      return true;
    }),
  );
  playTrades(world, customer, past, play);
  play(0, () => {
    account.isBlocked = past.isBlocked ?? false;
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
}
