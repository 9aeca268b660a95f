import type { StockEvent } from '@/trade/security/store/slice';
import type { World } from '@backend/world';
import { random } from '@backend/world/core/random';

import { calendar, DAY, dateOf } from './hours';
import { has, type Security } from './securities';

/** Months are counted from 0. Asian and Australian companies report and pay twice a year. */
const quarterly = { results: [0, 3, 6, 9], dividends: [2, 5, 8, 11] };
const halfYearly = { results: [1, 7], dividends: [4, 8] };
const monthsOf = ({ country }: Security) =>
  country === 'US' || country === 'UCITS' ? quarterly : halfYearly;

/** The first day with trade on or after some day of each of these months, counted since 1970. */
function daysOf(world: World, { id, country }: Security, months: number[], years: number[]) {
  const { isHoliday } = calendar(world, country);
  return years.flatMap((year) =>
    months.map((month) => {
      let day = Date.UTC(year, month, 8 + Math.floor(random(world.seed, id, month) * 18)) / DAY;
      while (isHoliday(day)) day += 1;
      return day;
    }),
  );
}

/** What a security pays on its days of these years, for one unit. */
export function dividends(world: World, security: Security, years: number[]) {
  const { dividend, price } = security;
  if (!dividend) return [];
  const months = monthsOf(security).dividends;
  const amount = Number(((price * dividend) / 100 / months.length).toFixed(4));
  return daysOf(world, security, months, years).map((day) => ({ day, amount }));
}

/** Results and dividends of the last two years and the next four months, the latest first. */
export function securityEvents(world: World, security: Security): StockEvent[] {
  const { name, currency } = security;
  const today = Math.floor(world.clock.now() / DAY);
  const year = new Date(world.clock.now()).getUTCFullYear();
  const years = [year - 2, year - 1, year, year + 1];
  const paid = dividends(world, security, years).map(({ day, amount }) => ({
    day,
    eventType: 'DIVIDEND',
    title: 'Dividend',
    description: `${name} pays ${currency} ${amount} for each one that you hold.`,
  }));
  const isCompany = security.assetClass === 'EQUITY' && !has(security, 'ETF');
  const reported = isCompany
    ? daysOf(world, security, monthsOf(security).results, years).map((day) => ({
        day,
        eventType: 'EARNINGS_RELEASE',
        title: 'Results',
        description: `${name} reports what it has earned.`,
      }))
    : [];
  return [...paid, ...reported]
    .filter(({ day }) => day > today - 730 && day < today + 122)
    .toSorted((one, other) => other.day - one.day)
    .map(({ day, ...event }) => ({
      id: `${security.id}:${event.eventType}:${dateOf(day)}`,
      ...event,
      eventDate: dateOf(day),
      eventState: day > today ? 'UPCOMING' : 'PAST',
    }));
}
