/*
 * Checks the figures of a goal and the fill of its bar without drawing anything.
 */
import type { Goal } from '@/goals-kids/store/goalSlice';

import { getFillOffset, getGoalFigures } from './goalFigures';

const goalOf = (amount?: number | string) => ({ amount }) as Goal;
const invested = (amountInvested: string, currentValue = '0') => ({ amountInvested, currentValue });

// The last column lists value, change, change in percent and progress. In the first row 500
// against 400 invested is a gain of 100 or 25 %, and half of 1000. Without a live value the
// projection's 300.5 counts, and its share of 0.3005 is rounded to 0.3.
test.each([
  ['half way', goalOf('1000'), invested('400'), 500, [500, 100, 25, 0.5]],
  ['beyond the target', goalOf(1000), invested('400'), 1500, [1500, 1100, 275, 1]],
  ['without a target', goalOf(0), invested('400'), 500, [500, 100, 25, 0]],
  [
    'without prices yet',
    goalOf(1000),
    invested('400', '300.5'),
    undefined,
    [300.5, -99.5, -24.875, 0.3],
  ],
  ['with nothing invested', goalOf(1000), invested('0'), undefined, [0, 0, 0, 0]],
  ['without a goal', null, invested('400', '300'), 500, [0, 0, 0, 0]],
])('a goal %s', (_, goal, projection, liveValue, figures) => {
  const { status } = getGoalFigures(goal, projection, liveValue);
  const { currentValue, change, percentChange, progress } = status;
  expect([currentValue, change, percentChange, progress]).toEqual(figures);
});

// A progress of 0.01 fills 300 - 260 * 0.99 = 42.6, just above the minimum of 40, while 0 fills
// nothing.
test.each([
  [0, 0],
  [0.01, 42.6],
  [1, 300],
])('at a progress of %d a bar of 300 is filled to %d', (progress, filled) => {
  expect(300 + getFillOffset(progress, 300, 40)).toBeCloseTo(filled);
});
