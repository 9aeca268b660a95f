/*
 * Checks the rounding: halves go down, and nothing lands below 0.
 */
import { nearestStep } from './nearestStep';

test.each([
  [-0.8, 0],
  [0.2, 0],
  [1.49, 1],
  [1.5, 1],
  [1.51, 2],
  [4, 4],
])('a thumb that is let go at %d rests at step %d', (place, step) => {
  expect(nearestStep(place)).toBe(step);
});
