/*
 * Checks option prices from the bare formula up to contracts in a running world. The tests that
 * only read share one world; those that set prices or move the clock make their own, so that they
 * can't disturb the rest. The expected dates and contract ids are fixed, so they hold only for the
 * start time they were written for.
 */
import { defaults } from '@backend/settings';
import { createWorld, type World } from '@backend/world';

import { blackScholes } from './blackScholes';
import { declareHoliday } from './hours';
import {
  contractDetails,
  contractRecord,
  expiryDates,
  findContract,
  optionContracts,
  optionQuote,
} from './options';
import { securityQuote, setPrice } from './prices';
import { restrictSecurity } from './restrictions';
import { findSecurity } from './securities';

const world = createWorld(defaults);

// Hull, Options, Futures and Other Derivatives: the first pair; the others by the same formula.
it.each([
  ['CALL', 42, 40, 0.5, 0.1, 0.2, 4.76, 0.7791],
  ['PUT', 42, 40, 0.5, 0.1, 0.2, 0.81, -0.2209],
  ['CALL', 100, 100, 1, 0.05, 0.2, 10.45, 0.6368],
  ['PUT', 100, 100, 1, 0.05, 0.2, 5.57, -0.3632],
  ['CALL', 100, 90, 0, 0.05, 0.2, 10, 1],
  ['PUT', 100, 90, 0, 0.05, 0.2, 0, 0],
] as const)(
  '%s on %d with strike %d and %d years to go',
  (type, spot, strike, years, interest, swing, price, delta) => {
    // With no time left the price is the plain gain: 100 - 90 = 10 for the call, which then moves
    // one to one with the share, and nothing for the put.
    const found = blackScholes({ type, spot, strike, years, interest, swing });
    expect(found.price).toBeCloseTo(price, 2);
    expect(found.delta).toBeCloseTo(delta, 4);
  },
);

it('has the Greeks that the price itself shows', () => {
  const contract = { type: 'PUT', spot: 95, strike: 100, years: 0.3, interest: 0.04, swing: 0.3 };
  // The type is given again because in the object above it has widened to string.
  const value = (change: object) => blackScholes({ ...contract, type: 'PUT', ...change });
  const { price, delta, gamma, theta, vega } = value({});
  const [up, down] = [value({ spot: 95.01 }), value({ spot: 94.99 })];
  // The two spots lie 0.02 apart, so the difference in price over 0.02 is the slope at 95.
  expect(delta).toBeCloseTo((up.price - down.price) / 0.02, 4);
  expect(gamma).toBeCloseTo((up.delta - down.delta) / 0.02, 4);
  // Theta is the change over one calendar day, so 1/365 of a year is taken from the time left.
  expect(theta).toBeCloseTo(value({ years: 0.3 - 1 / 365 }).price - price, 3);
  // Vega is the change for one hundredth of swing. From 0.295 to 0.305 is just that, so nothing is
  // divided.
  expect(vega).toBeCloseTo(value({ swing: 0.305 }).price - value({ swing: 0.295 }).price, 4);
});

it('lists nine strikes around the price for every date but the last', () => {
  const apple = findSecurity('AAPL:US');
  if (!apple) throw new Error('AAPL is missing');
  // Third Fridays from March to June, and the two Fridays before.
  const dates = expiryDates(world);
  expect(dates).toEqual([
    '2026-03-06',
    '2026-03-13',
    '2026-03-20',
    '2026-04-17',
    '2026-05-15',
    '2026-06-19',
  ]);
  for (const date of dates.slice(0, -1)) {
    const calls = optionContracts(world, apple, date).filter(({ type }) => type === 'CALL');
    expect(calls).toHaveLength(9);
    // The fifth of nine is the middle one. At a price near 240 the strikes are 5 apart, so it is
    // at most 2.5 off; a precision of -1 allows less than 5.
    expect(calls[4]?.strike).toBeCloseTo(securityQuote(world, apple.id).price, -1);
    // The higher the strike, the cheaper the call.
    const prices = calls.map((contract) => contractRecord(world, contract).lastPrice);
    expect(prices).toEqual(prices.toSorted((one, other) => other - one));
  }
  expect(optionContracts(world, apple, '2026-06-19')).toEqual([]);
});

it('follows the underlying share, and keeps its value after expiry', () => {
  const now = createWorld(defaults);
  // The last eight digits are the strike in thousandths: 00240000 is 240.
  const call = findContract('AAPL260320C00240000:US');
  if (!call) throw new Error('The contract is missing');
  expect(call).toMatchObject({ type: 'CALL', strike: 240, expirationDate: '2026-03-20' });

  const { performanceMetrics, keyMetrics } = contractDetails(now, call);
  expect(keyMetrics.mark).toBe(optionQuote(now, call).price);
  expect(performanceMetrics.bidPrice).toBeLessThan(keyMetrics.mark);
  expect(performanceMetrics.askPrice).toBeGreaterThan(keyMetrics.mark);

  setPrice(now, 'AAPL:US', 300);
  // Exercising would bring 300 - 240 = 60, and the time that is left is worth something on top.
  expect(optionQuote(now, call).price).toBeGreaterThan(60);
  // Four in the afternoon in New York, which is on summer time by then: the instant of expiry.
  now.clock.set('2026-03-20T20:00:00Z');
  const last = securityQuote(now, 'AAPL:US').price - 240;
  now.clock.advance('10 days');
  // The share's price is read no later than expiry, so ten more days change nothing.
  expect(optionQuote(now, call).price).toBeCloseTo(last, 2);
});

it.each<[string, (now: World) => void]>([
  ['on a day of trade', () => undefined],
  ['on a holiday', (now) => declareHoliday(now, 'US')],
  ['while the share is halted', (now) => restrictSecurity(now, 'AAPL:US', 'halted')],
])('is worth no more than exercising it brings once it has ended %s', (_when, happen) => {
  const now = createWorld({ ...defaults, now: '2026-03-19T19:00:00Z' });
  setPrice(now, 'AAPL:US', 240);
  now.clock.set('2026-03-20T10:00:00Z');
  // Happens on the morning of the last day, before the market opens, so in the last two cases the
  // share has no new price that day.
  happen(now);
  const call = findContract('AAPL260320C00240000:US');
  if (!call) throw new Error('The contract is missing');
  now.clock.set(call.expiry - 1);
  const before = optionQuote(now, call);
  now.clock.set(call.expiry);
  const { price, time } = optionQuote(now, call);
  const gain = securityQuote(now, 'AAPL:US').price - call.strike;
  // A contract that brings nothing still costs one cent, the least that a quote shows.
  expect(price).toBeCloseTo(Math.max(0.01, gain), 2);
  // An older price would be dropped.
  expect(time).toBeGreaterThan(before.time);
});

// The first share has no options, the second id lacks date, type and strike, and the third names a
// month 99, which is no date.
it.each(['KO260320C00070000:US', 'AAPL:US', 'AAPL269920C00240000:US'])('knows no %s', (id) => {
  expect(findContract(id)).toBeUndefined();
});
