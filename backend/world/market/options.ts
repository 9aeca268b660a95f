import type { OptionTypeEnum } from '@/constants/trade';
import type { World } from '@backend/world';
import { random } from '@backend/world/core/random';

import { blackScholes } from './blackScholes';
import { dayRange } from './chart';
import { calendar, dateOf, DAY, dayIn, hoursIn, writeDay } from './hours';
import { type Quote, securityQuote } from './prices';
import { findSecurity, has, type Security } from './securities';

const INTEREST = 0.04;
const NEW_YORK = 'America/New_York';

/** Found from its ticker alone: none is stored. */
export interface OptionContract {
  /** "AAPL260320C00240000:US" */
  id: string;
  ticker: string;
  underlying: Security;
  type: OptionTypeEnum;
  strike: number;
  /** "2026-03-20", and the close of that day. */
  expirationDate: string;
  expiry: number;
}

export function findContract(id: string): OptionContract | undefined {
  const [, ticker = '', name, date = '', kind, strike] =
    /^(([A-Z.]+)(\d{6})([CP])(\d{8})):US$/.exec(id) ?? [];
  const underlying = findSecurity(`${name}:US`);
  if (!underlying || !has(underlying, 'OPTIONS')) return undefined;
  const expirationDate = `20${date.slice(0, 2)}-${date.slice(2, 4)}-${date.slice(4)}`;
  const day = Date.parse(expirationDate) / DAY;
  if (Number.isNaN(day)) return undefined;
  return {
    id,
    ticker,
    underlying,
    type: kind === 'C' ? 'CALL' : 'PUT',
    strike: Number(strike) / 1000,
    expirationDate,
    expiry: hoursIn(NEW_YORK, day)(16),
  };
}

/** Of the contract that ends on a day, counted since 1970. */
export function contractId(
  { ticker }: Security,
  day: number,
  type: OptionTypeEnum,
  strike: number,
) {
  const date = dateOf(day).slice(2).replaceAll('-', '');
  return `${ticker}${date}${type.charAt(0)}${String(strike * 1000).padStart(8, '0')}:US`;
}

const cents = (price: number) => Math.max(0.01, Math.round(price * 100) / 100);

function value({ underlying, type, strike, expiry }: OptionContract, spot: number, time: number) {
  const years = (expiry - time) / (365 * DAY);
  const swing = underlying.swing / 100;
  const valuation = blackScholes({ type, strike, spot, years, swing, interest: INTEREST });
  // It can be exercised at any time, so it is never worth less than that brings.
  const exercised = type === 'CALL' ? spot - strike : strike - spot;
  return { ...valuation, price: Math.max(valuation.price, exercised) };
}

/** After expiry it keeps its last value: what exercising it would have brought, also where nobody traded that day. */
export function optionQuote(
  world: World,
  contract: OptionContract,
  now = world.clock.now(),
): Quote {
  const { underlying, expiry } = contract;
  const last = securityQuote(world, underlying.id, Math.min(now, expiry));
  const { price, lastClose, lastCloseTime } = last;
  const time = now < expiry ? last.time : Math.max(last.time, expiry);
  return {
    price: cents(value(contract, price, time).price),
    time,
    lastClose: cents(value(contract, lastClose, lastCloseTime).price),
    lastCloseTime,
  };
}

/** Sellers ask a little more than buyers bid. */
export function bidAndAsk(price: number) {
  const half = Math.max(0.01, price / 200);
  return { bidPrice: cents(price - half), askPrice: cents(price + half) };
}

/**
 * The next four third Fridays and two other Fridays, in order, as "2026-03-20". A Friday without
 * trade gives way to the day before.
 */
export function expiryDates(world: World): string[] {
  const { isHoliday } = calendar(world, 'US');
  const now = world.clock.now();
  const monthly: number[] = [];
  const weekly: number[] = [];
  // The first of January 1970 was a Thursday.
  for (let day = dayIn(NEW_YORK, now); monthly.length < 4; day += 1) {
    if ((day + 4) % 7 !== 5) continue;
    const date = new Date(day * DAY).getUTCDate();
    const last = isHoliday(day) ? day - 1 : day;
    if (hoursIn(NEW_YORK, last)(16) <= now) continue;
    if (date > 14 && date < 22) monthly.push(last);
    else if (weekly.length < 2) weekly.push(last);
  }
  return [...monthly, ...weekly]
    .toSorted((one, other) => one - other)
    .map((day) => new Date(day * DAY).toISOString().slice(0, 10));
}

const strikeSteps = [0.5, 1, 2.5, 5, 10, 25, 50];

/** Nine strikes around the price, calls and puts. The last date has no contracts yet. */
export function optionContracts(world: World, underlying: Security, date: string) {
  const dates = expiryDates(world);
  if (!has(underlying, 'OPTIONS') || !dates.slice(0, -1).includes(date)) return [];
  const { price } = securityQuote(world, underlying.id);
  const step = strikeSteps.findLast((one) => one <= price / 40) ?? 0.5;
  const middle = Math.round(price / step);
  const strikes = Array.from({ length: 9 }, (_, index) => (middle + index - 4) * step);
  const day = Date.parse(date) / DAY;
  return (['CALL', 'PUT'] as const).flatMap((type) =>
    strikes.flatMap((strike) => findContract(contractId(underlying, day, type, strike)) ?? []),
  );
}

/** A contract as the chain lists it. */
export function contractRecord(world: World, contract: OptionContract) {
  const { price } = optionQuote(world, contract);
  const { ticker, type, strike, expirationDate } = contract;
  return {
    name: contractName(contract),
    ticker,
    country: 'US',
    type,
    strikePrice: strike,
    expirationDate,
    lastPrice: price,
    ...bidAndAsk(price),
  };
}

export function contractName({ underlying, strike, type, expirationDate }: OptionContract): string {
  const end = writeDay(Date.parse(expirationDate) / DAY);
  return `${underlying.ticker} ${strike} ${type === 'CALL' ? 'Call' : 'Put'} ${end}`;
}

const fixed = (number: number) => Number(number.toFixed(6));

/** The figures of one contract. They agree with its price at the same instant. */
export function contractDetails(world: World, contract: OptionContract) {
  const { underlying, id, strike } = contract;
  const { price, time } = optionQuote(world, contract);
  const spot = securityQuote(world, underlying.id).price;
  const { delta, gamma, theta, vega } = value(contract, spot, time);
  const extremes = Object.values(dayRange(world, underlying)).map((one) =>
    cents(value(contract, one, time).price),
  );
  // Contracts close to the price are the most traded.
  const interest = Math.exp(-Math.abs(Math.log(spot / strike)) * 10) * 20_000;
  const openInterest = Math.round(interest * (0.5 + random(world.seed, id, 'interest')));
  return {
    performanceMetrics: { ...bidAndAsk(price), currency: underlying.currency },
    keyMetrics: {
      volume: Math.round(openInterest * random(world.seed, id, 'volume')),
      openInterest,
      impliedVolatility: underlying.swing / 100,
      mark: price,
      high: Math.max(price, ...extremes),
      low: Math.min(price, ...extremes),
    },
    greeks: {
      delta: fixed(delta),
      gamma: fixed(gamma),
      theta: fixed(theta),
      vega: fixed(vega),
    },
  };
}
