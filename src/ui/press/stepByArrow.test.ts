/*
 * Checks the steps row by row: key, current place, count and expected place, with -1 for no place.
 */
import { stepByArrow } from './stepByArrow';

it.each([
  ['ArrowDown', -1, 3, 0],
  ['ArrowDown', 2, 3, 0],
  ['ArrowRight', 0, 3, 1],
  ['ArrowUp', 0, 3, 2],
  ['ArrowUp', -1, 3, 2],
  ['ArrowLeft', 2, 3, 1],
  ['Home', 2, 3, 0],
  ['End', 0, 3, 2],
  ['Enter', 1, 3, -1],
  ['ArrowDown', -1, 0, -1],
])('%s at %i of %i leads to %i', (key, from, count, to) =>
  expect(stepByArrow(key, from, count)).toBe(to),
);
