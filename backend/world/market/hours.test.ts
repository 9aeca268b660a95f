/*
 * Checks the trading calendar at its edges: opening and closing to the second, weekends, holidays,
 * changes of the clocks and the cutoff for funds. Instants are passed in, so the world's own clock
 * plays no part in the answers.
 */
import type { ExchangeEnum } from '@/constants/trade';
import { defaults } from '@backend/settings';
import { createWorld } from '@backend/world';

import { calendar, isOpen, marketHours, nextTrade } from './hours';

const world = createWorld({ ...defaults, now: '2025-12-01T00:00:00Z' });
const at = (time: string) => Date.parse(time);

// The last column only explains the case in the title. New York is five hours behind UTC until 8
// March 2026 and four after it, so 13:45 UTC on the 9th is already a quarter to ten.
it.each<[ExchangeEnum, string, boolean, string]>([
  ['US', '2026-03-04T14:29:59Z', false, 'a second before half past nine'],
  ['US', '2026-03-04T14:30:00Z', true, 'half past nine'],
  ['US', '2026-03-04T21:00:00Z', false, 'four in the afternoon'],
  ['US', '2026-03-09T13:45:00Z', true, 'an hour earlier since clocks changed on the 8th'],
  ['US', '2026-03-07T15:00:00Z', false, 'a Saturday'],
  ['US', '2025-12-25T15:00:00Z', false, 'Christmas'],
  ['SG', '2026-01-01T03:00:00Z', false, 'New Year'],
  ['SG', '2026-01-02T01:00:00Z', true, 'nine in the morning'],
  ['HK', '2026-03-04T01:15:00Z', false, 'a quarter past nine'],
  ['AU', '2026-03-04T23:00:00Z', true, 'ten in the morning of the next day'],
  ['AU', '2026-04-06T23:30:00Z', false, 'half past nine since clocks changed on the 5th'],
  ['CRYPTO', '2025-12-25T15:00:00Z', true, 'always'],
])('%s at %s: open %s, %s', (exchange, time, expected) => {
  expect(isOpen(world, exchange, at(time))).toBe(expected);
});

it('never closes where the world says so', () => {
  // Needs a world of its own, because a calendar takes its hours when it is first made.
  const demo = createWorld({ ...defaults, hours: 'always' });
  expect(isOpen(demo, 'US', at('2026-03-07T04:00:00Z'))).toBe(true);
});

it('counts on over weekends and leaves holidays out', () => {
  const { at: sessionAt, after, before } = calendar(world, 'US');
  // Christmas 2025 is a Thursday without a session, so the one of Wednesday still counts as the
  // last.
  const eve = sessionAt(at('2025-12-25T15:00:00Z'));
  expect(new Date(eve.open).toISOString()).toBe('2025-12-24T14:30:00.000Z');
  expect(new Date(after(eve).open).toISOString()).toBe('2025-12-26T14:30:00.000Z');
  expect(before(after(eve))).toEqual(eve);
  // Friday's trade is over, and Monday opens at 13:30 UTC because the clocks change in between.
  expect(nextTrade(world, 'US', at('2026-03-06T22:00:00Z'))).toBe(at('2026-03-09T13:30:00Z'));
});

it('answers with the hours that matter for the rest of the UTC day', () => {
  // In New York it is still the evening before.
  expect(marketHours(world, 'US', at('2026-03-04T01:30:00Z'))).toMatchObject({
    isHoliday: false,
    startTimeUTC: '2026-03-04T14:30:00Z',
    endTimeUTC: '2026-03-04T21:00:00Z',
    preMarketHoursStartTimeUTC: '2026-03-04T09:00:00Z',
    afterMarketExtendedHoursEndTimeUTC: '2026-03-05T01:00:00Z',
  });
  expect(marketHours(world, 'SG', at('2026-03-07T02:00:00Z')).isHoliday).toBe(true);
  // Exactly 14:00 in London is too late for Friday's round, so the order moves past the weekend to
  // Monday.
  expect(marketHours(world, 'UCITS', at('2026-03-06T14:00:00Z')).exchangeMetadata).toEqual({
    orderScheduledTimeUTC: '2026-03-09T14:00:00Z',
    orderExecutionTimeUTC: '2026-03-09T15:00:00Z',
  });
});
