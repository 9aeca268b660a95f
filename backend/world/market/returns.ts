import type { YearReturn } from '@/trade/security/store/records';
import type { World } from '@backend/world';

import { firstPrice } from './chart';
import { quoteOf } from './quotes';
import type { Security } from './securities';

/** All in percent. */
export interface Figures {
  /** Of the last twelve months, at today's price; null where nothing was paid. */
  dividendYieldLtm: number | null;
  /** A year, on average; no period reaches back before the listing. */
  returns: YearReturn[];
}

const PERIODS = [1, 3, 5];

const rounded = (percent: number) => Number(percent.toFixed(2));

/** From where the chart of these years begins. */
export function yearlyReturn(world: World, security: Security, years: number): number {
  const growth = quoteOf(world, security.id).price / firstPrice(world, security, years * 12);
  return rounded((growth ** (1 / years) - 1) * 100);
}

export function figuresOf(world: World, security: Security): Figures {
  const { id, dividend, price, since = 0 } = security;
  const thisYear = new Date(world.clock.now()).getUTCFullYear();
  return {
    dividendYieldLtm: dividend ? rounded((dividend * price) / quoteOf(world, id).price) : null,
    returns: PERIODS.filter((years) => since + years < thisYear).map((years) => ({
      investmentPeriodInYears: years,
      value: yearlyReturn(world, security, years),
    })),
  };
}

/** Of a mix, by the share of each part. A period that one of them lacks is left out. */
export function mixedFigures(parts: readonly (Figures & { percentage: number })[]): Figures {
  const average = (valueOf: (one: Figures) => number | null | undefined) =>
    rounded(parts.reduce((sum, one) => sum + (valueOf(one) ?? 0) * one.percentage, 0) / 100);
  const returnOver = (years: number) => (one: Figures) =>
    one.returns.find(({ investmentPeriodInYears }) => investmentPeriodInYears === years)?.value;
  return {
    dividendYieldLtm: average((one) => one.dividendYieldLtm) || null,
    returns: PERIODS.filter((years) =>
      parts.every((one) => returnOver(years)(one) !== undefined),
    ).map((years) => ({ investmentPeriodInYears: years, value: average(returnOver(years)) })),
  };
}
