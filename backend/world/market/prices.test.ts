/*
 * Checks that a price follows from the seed and the instant alone, until somebody sets it or halts
 * the security, and that quotes, closes, charts and ranges agree on it. Each test makes its own
 * worlds. A second world with the same options shows what the first would have done if left alone.
 */
import { defaults } from '@backend/settings';
import { createWorld, type WorldOptions } from '@backend/world';
import { random } from '@backend/world/core/random';

import { chart, dayRange, durations, yearRange } from './chart';
import { calendar } from './hours';
import { closeOf, priceRange, securityQuote, setPrice } from './prices';
import { pastPrice } from './quotes';
import { restrictSecurity } from './restrictions';
import { allSecurities, findSecurity, type Security } from './securities';

// Still gives the real numbers, but lets a test count the calls. Jest lifts this above the
// imports, so the price code gets the wrapped function too.
jest.mock('@backend/world/core/random', () => {
  const actual = jest.requireActual<{ random: typeof random }>('@backend/world/core/random');
  return { random: jest.fn(actual.random) };
});

const make = (options: Partial<WorldOptions> = {}) => createWorld({ ...defaults, ...options });
const prices = (world: ReturnType<typeof make>) =>
  Object.fromEntries(allSecurities.map(({ id }) => [id, securityQuote(world, id).price]));

/**
 * Throws rather than returning undefined, so that a security missing from the list fails with its
 * id.
 */
function named(id: string): Security {
  const security = findSecurity(id);
  if (!security) throw new Error(id);
  return security;
}
const apple = named('AAPL:US');

// During trade, on a Friday evening in New York, and on a holiday.
it.each(['2026-03-04T15:00:00Z', '2026-03-07T02:00:00Z', '2031-12-25T12:00:00Z'])(
  'costs the start price at the close of the first day, whenever the world begins: %s',
  (now) => {
    const world = make({ now });
    for (const { id, country, price } of allSecurities) {
      // A close is the start price times exp(walk(number - first)). For the first session that is
      // walk(0), which has to be 0.
      const first = calendar(world, country).at(world.start);
      // The id is compared along with the price, so that a failure tells which security it was.
      expect([id, closeOf(world, id, first)]).toEqual([id, price]);
    }
  },
);

it('is the same market for the same seed, whatever was asked before', () => {
  const world = make();
  for (const duration of durations) chart(world, apple, duration);
  // A series keeps only the course of the session it was last asked about. Going back years
  // replaces it, and it must be made again just the same.
  securityQuote(world, 'D05:SG', Date.parse('2012-06-01T00:00:00Z'));
  expect(prices(world)).toEqual(prices(make()));
  expect(prices(world)).not.toEqual(prices(make({ seed: 2 })));
});

it('leads from each close to the next without a gap', () => {
  const world = make();
  const { at, before } = calendar(world, 'US');
  const today = at(world.start);
  const yesterday = closeOf(world, apple.id, before(today));
  // The path of a day starts at the previous close, so the opening price equals it.
  expect(securityQuote(world, apple.id, today.open)).toMatchObject({
    price: yesterday,
    lastClose: yesterday,
  });
  expect(securityQuote(world, apple.id, today.close).price).toBe(apple.price);
  // One second before the end the price must be within half a dollar, so the path doesn't leap to
  // its close.
  expect(securityQuote(world, apple.id, today.close - 1000).price).toBeCloseTo(apple.price, 0);
});

describe.each(['real', 'always'] as const)('with hours "%s"', (hours) => {
  it('has live price, charts, highs and lows agree', () => {
    const world = make({ hours });
    for (const id of ['AAPL:US', 'D05:SG', 'BTC:CRYPTO']) {
      const security = named(id);
      const { price, time } = securityQuote(world, id);
      const year = yearRange(world, security);
      for (const duration of durations) {
        const points = chart(world, security, duration);
        // This chart also holds prices outside market hours, so neither the live price nor the
        // year's range has to match it.
        if (duration === 'ONE_DAY_PRE_POST') continue;
        expect(points.length).toBeLessThanOrEqual(250);
        expect(points.at(-1)).toEqual({ price, time });
        expect(points).toEqual(points.toSorted((one, other) => one.time - other.time));
        // Five years reach beyond the range of one year.
        if (duration === 'FIVE_YEARS') continue;
        expect(Math.min(...points.map((point) => point.price))).toBeGreaterThanOrEqual(year.low);
        expect(Math.max(...points.map((point) => point.price))).toBeLessThanOrEqual(year.high);
      }
    }
  });
});

it.each(['AAPL:US', 'KO:US', 'NIO:US'])('%s: knows the range of every single second', (id) => {
  const world = make();
  const { open } = calendar(world, 'US').at(world.start);
  // Both ends count: half an hour after the opening makes 1800 + 1 prices. This slow list is what
  // the quicker range is held against.
  const seconds = Array.from({ length: (world.start - open) / 1000 + 1 }, (_, second) => {
    return securityQuote(world, id, open + second * 1000).price;
  });
  expect(dayRange(world, named(id))).toEqual({
    low: Math.min(...seconds),
    high: Math.max(...seconds),
  });
  // A price that stood still would make the comparison above pass without showing anything.
  expect(new Set(seconds).size).toBeGreaterThan(2);
});

it('stands still at night, but for US shares', () => {
  const world = make({ now: '2026-03-04T22:00:00Z' });
  const { price, time, outside } = securityQuote(world, apple.id);
  // It is five in the afternoon in New York: the regular price stays that of the close an hour
  // ago, while the one outside hours carries the present time.
  expect({ price, time }).toEqual({ price: 240, time: Date.parse('2026-03-04T21:00:00Z') });
  expect(outside?.time).toBe(world.start);
  expect(outside?.price).toBeCloseTo(240, -1);
  expect(securityQuote(world, 'D05:SG').outside).toBeUndefined();

  // From eight in the evening to four in the morning nobody trades.
  const late = securityQuote(world, apple.id, Date.parse('2026-03-05T01:00:00Z')).outside;
  // At four sharp nothing of the morning has passed yet, so both price and time are still those of
  // eight in the evening.
  expect(securityQuote(world, apple.id, Date.parse('2026-03-05T08:00:00Z')).outside).toEqual(late);
  expect(chart(world, apple, 'ONE_DAY_PRE_POST').at(-1)?.price).toBe(outside?.price);
});

it('goes on from a price that somebody sets', () => {
  const world = make();
  const before = securityQuote(world, apple.id);
  const seen = jest.fn();
  world.clock.watch(seen);
  setPrice(world, apple.id, 200);
  const after = securityQuote(world, apple.id);
  expect(after).toMatchObject({ price: 200, lastClose: before.lastClose });
  // The app drops prices that aren't newer.
  expect(after.time).toBeGreaterThan(before.time);
  // Time stands still here; setPrice ticks the clock so that those who watch it hear of the new
  // price.
  expect(seen).toHaveBeenCalled();
  // The new price is a factor from its instant on, 200 / 240 if the share stood at 240. The second
  // before is left as it was.
  expect(securityQuote(world, apple.id, world.start - 1000).price).toBeGreaterThan(220);

  world.clock.advance('1 hour');
  expect(securityQuote(world, apple.id).price).toBeLessThan(215);
  // The stretch spans the change, so it has to include prices from before it.
  expect(priceRange(world, apple.id, world.start - 1000).high).toBeGreaterThan(220);
  expect(dayRange(world, apple).low).toBeLessThanOrEqual(200);
});

it('works a price out once a second, however often it is asked', () => {
  const world = make();
  prices(world);
  jest.mocked(random).mockClear();
  for (let time = 0; time < 20; time += 1) prices(world);
  // The quote of a second is kept, so asking again within it draws nothing.
  expect(random).not.toHaveBeenCalled();
  world.clock.advance('1 second');
  prices(world);
  // A new second may cost one draw for each security; the rest of the path must be kept from
  // before.
  expect(jest.mocked(random).mock.calls.length).toBeLessThanOrEqual(allSecurities.length);
});

it('stands still while a security is halted, and goes on from where the market has come', () => {
  const world = make({ hours: 'always' });
  const other = make({ hours: 'always' });
  const price = () => securityQuote(world, apple.id).price;
  const before = price();
  restrictSecurity(world, apple.id, 'halted');
  world.clock.advance('3 days');
  other.clock.advance('3 days');
  // It is halted already.
  restrictSecurity(world, apple.id, 'halted');
  // Halting again three days later must not move the instant at which the price stopped.
  expect([price(), chart(world, apple, 'ONE_DAY').at(-1)?.price]).toEqual([before, before]);
  restrictSecurity(world, apple.id, 'sell only');
  // Trade is open again, so the price is that of the world that was never halted, not one that
  // resumes from the old price.
  expect(price()).toBe(securityQuote(other, apple.id).price);
});

it('is the same in a graph and on its own after somebody set it in the evening', () => {
  const world = make({ now: '2026-03-04T23:00:00Z' });
  setPrice(world, apple.id, 400);
  // The price was set after the close, so a close read only up to the end of the session would
  // miss it. That is why closeOf takes a later instant.
  expect(pastPrice(world, apple.id, world.clock.now())).toBe(400);
});

it('shows a whole month on the 31st', () => {
  const [first] = chart(make({ now: '2026-03-31T15:00:00Z' }), apple, 'ONE_MONTH');
  // February has no 31st. Counting back must end on the 28th, a Saturday, so the first trade is on
  // Monday the 2nd; a date that rolled over to 3 March would lose that day.
  expect(new Date(first?.time ?? 0).toISOString()).toMatch(/^2026-03-02/);
});
