/*
 * Drives worlds built from the default settings by moving their clocks, and reads from what jobs
 * and watchers push into `seen` what ran and in which order. No test shares a world with another.
 * Chance is tested without a world, as it depends on nothing but its seed and names.
 */
import { expectConsoleError } from '@/testing/consoleErrors';
import { defaults } from '@backend/settings';
import { createWorld } from '@backend/world';

import { part } from './part';
import { random } from './random';
import { everyMonth } from './repeat';

const start = Date.parse(defaults.now ?? '');
const hour = 3_600_000;

test('a moved clock passes through every job, each at its own time', () => {
  const { clock, jobs } = createWorld(defaults);
  const seen: [string, number][] = [];
  const note = (name: string) => seen.push([name, (clock.now() - start) / hour]);
  // One that plans its own successor, as interest does each month.
  const repeat = () => {
    note('every 2');
    // While a job runs, `now` is its planned instant, not the 7 hours moved to, so the runs fall
    // at 2, 4 and 6. The one planned for 8 keeps waiting.
    jobs.at(clock.now() + 2 * hour, repeat);
  };
  jobs.at(start + 2 * hour, repeat);
  jobs.at(start + 3 * hour, () => note('at 3'));
  jobs.at(start + 9 * hour, () => note('at 9'));

  clock.advance('7 hours');
  expect(seen).toEqual([
    ['every 2', 2],
    ['at 3', 3],
    ['every 2', 4],
    ['every 2', 6],
  ]);
  expect(clock.now()).toBe(start + 7 * hour);
  expect(() => clock.set(start)).toThrow('clock');
});

test('what fails is reported, and stops neither the others nor its own next run', () => {
  const world = createWorld(defaults);
  const seen: string[] = [];
  const failAtFirst = (name: string) => {
    seen.push(name);
    // The name is already pushed, so the first call counts 1 and throws; later ones return.
    if (seen.filter((one) => one === name).length > 1) return;
    expectConsoleError(`${name} failed`);
    throw new Error(`${name} failed`);
  };
  everyMonth(world, 5, () => {
    failAtFirst('fee');
    // The first run throws before it answers, which doesn't end the repetition. The third fee
    // makes `seen` 7 long and answers false, so the last month has only 'other'.
    return seen.length < 7;
  });
  everyMonth(world, 5, () => seen.push('other') > 0);
  world.clock.watch(() => failAtFirst('alert'));
  world.clock.watch(() => seen.push('prices'));

  world.clock.advance('1 month');
  // Watchers run once per move, however many months it spans.
  expect(seen).toEqual(['fee', 'other', 'alert', 'prices']);
  world.clock.advance('3 months');
  expect(seen.slice(4)).toEqual(['fee', 'other', 'fee', 'other', 'other', 'alert', 'prices']);
});

test('a running clock begins where the world does', () => {
  // Must precede `createWorld`: a running clock notes the computer's time when it is made.
  jest.useFakeTimers();
  const { clock } = createWorld({ ...defaults, running: true });
  jest.advanceTimersByTime(5000);
  expect(clock.now()).toBe(start + 5000);
  clock.advance('1 minute');
  jest.advanceTimersByTime(1000);
  expect(clock.now()).toBe(start + 66_000);
  jest.useRealTimers();
});

test('chance is the same for the same names, evenly spread, and different for all others', () => {
  const days = Array.from({ length: 2000 }, (_, day) => random(1, 'AAPL:US', day));
  const mean = days.reduce((sum, value) => sum + value, 0) / days.length;
  expect(random(1, 'AAPL:US', 7)).toBe(days[7]);
  expect(new Set(days).size).toBe(days.length);
  expect(Math.abs(mean - 0.5)).toBeLessThan(0.02);
  // Joined, both would read "abc"; mixing after each name keeps them apart.
  expect(random(1, 'ab', 'c')).not.toBe(random(1, 'a', 'bc'));
  expect(random(2, 'AAPL:US', 7)).not.toBe(days[7]);
});

test('each world has parts of its own', () => {
  const lists = part(() => [] as string[]);
  const [one, other] = [createWorld(defaults), createWorld(defaults)];
  lists(one).push('here');
  expect([lists(one), lists(other)]).toEqual([['here'], []]);
});
