import type Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import type { Pot } from '@backend/world/core/ledger';
import { toCents } from '@backend/world/core/money';
import type { Movement } from '@backend/world/core/movements';
import { Refusal } from '@backend/world/core/refusal';
import { currencyOf, isSrs, type ManagedPortfolio } from '@backend/world/managed/portfolios';
import { isLocked } from '@backend/world/managed/guaranteed';
import { withdrawableOf } from '@backend/world/managed/status';
import { potOf } from '@backend/world/managed/trading';
import { convert } from '@backend/world/market/forex';

import { type Course, portfolioIn, reservedOf, send } from './transit';

const { withdrawal, transfer, quickTransfer, transferState } = durations;

/** Until the second state the customer may still change their mind. */
const inStates = (grouped: number): Course => [
  ['received', 0],
  ['grouped', grouped],
  ['processing', transferState],
  ['completed', transferState],
];
const quick: Course = [
  ['received', 0],
  ['completed', quickTransfer],
];

export interface Withdrawal {
  to: Pot;
  /** Nothing = all that is there. */
  amount?: Big;
  /** Nothing = that of the portfolio. */
  currency?: Currency;
  isQuick?: boolean;
  /** The bank account, as customers recognise it. */
  method?: string;
  remarks?: string;
}

function checkTarget(world: World, source: ManagedPortfolio, to: Pot): void {
  const target = portfolioIn(world, to);
  if (target === source) throw new Refusal(0, 'Please choose another portfolio.');
  if (to !== 'outside' && (isSrs(source) || (target && isSrs(target))))
    throw new Refusal(0, 'Money of the retirement scheme can’t be moved between portfolios.');
  if (target && isLocked(world, target))
    throw new Refusal(0, 'This portfolio is locked in. You can add funds after its term.');
}

/** Takes money out of a portfolio: to a bank, another portfolio or the brokerage account. */
export function withdraw(
  world: World,
  portfolio: ManagedPortfolio,
  { to, amount, currency, isQuick, method, remarks }: Withdrawal,
): Movement {
  checkTarget(world, portfolio, to);
  if (portfolio.isWithdrawalBlocked)
    throw new Refusal(0, 'Withdrawals from this portfolio are blocked at the moment.');
  if (isLocked(world, portfolio))
    throw new Refusal(0, 'This portfolio is locked in until the end of its term.');

  const own = currencyOf(portfolio);
  const paid = to === 'outside' ? (currency ?? own) : own;
  const available = toCents(convert(world, withdrawableOf(world, portfolio), own, paid));
  const wanted = amount ?? available;
  if (!wanted.gt(0) || wanted.gt(available))
    throw new Refusal(0, `You can take out up to ${paid} ${available.toFixed(2)}.`);
  return send(
    world,
    {
      owner: portfolio.owner,
      kind: to === 'outside' ? 'withdrawal' : 'transfer',
      from: potOf(portfolio),
      to,
      amount: wanted,
      currency: paid,
      isWhole: wanted.eq(available) && reservedOf(world, portfolio).eq(0),
      method,
      remarks,
    },
    isQuick ? quick : inStates(to === 'outside' ? withdrawal : transfer),
  );
}
