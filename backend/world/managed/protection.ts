import Big from 'big.js';

import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { toCents, written } from '@backend/world/core/money';
import type { Customer } from '@backend/world/customer/customers';
import type { Notice } from '@backend/world/customer/notices';
import { dateOf } from '@backend/world/market/hours';

import { type PastDay, pastDays } from './past';
import { currencyOf, figuresOf, type ManagedPortfolio } from './portfolios';
import { dayInWords } from './termWords';
import { startOf } from './trading';

/** After so many days protection and cap begin anew, at what the portfolio is worth then. */
const PROTECTED_DAYS = 365;

export interface ProtectedYear {
  /** What there was at its beginning, and what was paid in since. Money that is taken out takes its part of that along. */
  amount: Big;
  /** The day on which the levels apply, and the next year begins. */
  end: number;
}

/** The year that each day belongs to, as it stood on that day. */
export function protectedYears(days: readonly PastDay[]): ProtectedYear[] {
  let amount = new Big(0);
  let end = 0;
  return days.map(({ day, nav, invested, withdrawn }, index) => {
    const before = days[index - 1];
    if (!before || day === end) {
      end = day + PROTECTED_DAYS;
      amount = nav;
      return { amount, end };
    }
    const takenOut = withdrawn.minus(before.withdrawn);
    amount = amount.plus(invested).minus(before.invested).plus(takenOut);
    if (takenOut.gt(0)) amount = amount.times(nav).div(nav.plus(takenOut));
    return { amount, end };
  });
}

/** Levels that only protected portfolios have. They hold from the beginning of a year to its end. */
export function protectionOn(portfolio: ManagedPortfolio, { nav }: PastDay, year?: ProtectedYear) {
  const { protection } = figuresOf(portfolio);
  const base = toCents(year?.amount ?? new Big(0));
  if (!protection || !year || base.lte(0))
    return {
      capValue: null,
      bufferValue: null,
      gapToBufferValue: null,
      capPercentage: null,
      bufferPercentage: null,
      gapToBufferPercentage: null,
    };
  const { cap, buffer } = protection;
  // A buffer begins at what there was and reaches down from there; full protection has no beginning.
  const isFull = buffer === 100;
  const level = isFull ? base : toCents(base.times(1 - buffer / 100));
  const gap = nav.gt(base) ? nav.minus(base).div(nav).times(100).round(2).toNumber() : 0;
  return {
    capValue: toCents(base.times(1 + cap / 100)).toNumber(),
    bufferValue: level.toNumber(),
    gapToBufferValue: isFull ? null : base.toNumber(),
    capPercentage: cap,
    bufferPercentage: buffer,
    gapToBufferPercentage: isFull ? null : gap,
    protectedUntil: dateOf(year.end),
  };
}

/** Each year after the first begins with other levels. */
export function protectionNotices(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
): Notice[] {
  if (!figuresOf(portfolio).protection) return [];
  const { id, name } = portfolio;
  const days = pastDays(world, portfolio);
  const years = protectedYears(days);
  return days.flatMap((past, index) => {
    const year = years[index];
    const levels = protectionOn(portfolio, past, year);
    if (!year || years[index - 1]?.end !== past.day || levels.bufferValue === null) return [];
    const { bufferValue, gapToBufferValue } = levels;
    const money = (amount: number) => `${currencyOf(portfolio)} ${written(new Big(amount))}`;
    const end = dayInWords(customer, year.end);
    const absorbed = gapToBufferValue !== null && money(gapToBufferValue - bufferValue);
    return {
      id: `protection-${id}-${past.day}`,
      time: startOf(past.day),
      type: 'INFO_NOTIFICATION_TYPE',
      title: say(customer, 'A new year of protection has begun', '新一年的保障已開始'),
      body: absorbed
        ? say(
            customer,
            `${name}: losses of up to ${absorbed} are absorbed on ${end}, when this year ends.`,
            `「${name}」：本年度於 ${end} 期滿，屆時最多 ${absorbed} 的虧損會由緩衝吸收。`,
          )
        : say(
            customer,
            `${name}: you get back at least ${money(bufferValue)} on ${end}, when this year ends.`,
            `「${name}」：本年度於 ${end} 期滿，屆時你最少可取回 ${money(bufferValue)}。`,
          ),
    };
  });
}
