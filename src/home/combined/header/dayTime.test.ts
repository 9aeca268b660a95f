import { getTimeoutDuration, isDaytime } from './dayTime';

const HOUR = 60 * 60 * 1000;

test.each([
  ['18:30', 0.5 * HOUR, true],
  ['18:59:59.999', 1, true],
  ['19:00', 11 * HOUR, false],
  ['19:30', 10.5 * HOUR, false],
  ['02:00', 4 * HOUR, false],
  ['05:59', HOUR / 60, false],
  ['06:00', 13 * HOUR, true],
])('at %s the picture changes in %d ms', (time, wait, isDay) => {
  jest.useFakeTimers({ now: new Date(`2026-03-04T${time}`) });
  expect(getTimeoutDuration()).toBe(wait);
  expect(isDaytime()).toBe(isDay);
});
