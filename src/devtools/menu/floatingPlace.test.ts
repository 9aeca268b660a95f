/*
 * Pins the turning point between the two edges and the limits of a drag, both for a button 50
 * wide.
 */
import { clamp, edgeFor } from './floatingPlace';

// 390 / 2 − 25 = 170 is the first place that goes right.
test.each([
  [0, 0],
  [169, 0],
  [170, 340],
  [340, 340],
])('released at %d, the button goes to %d on a screen of 390', (x, edge) => {
  expect(edgeFor(x, 390)).toBe(edge);
});

test.each([
  [-20, 0],
  [120, 120],
  [900, 340],
])('dragged to %d, it stays at %d', (x, place) => {
  expect(clamp(x, 0, 340)).toBe(place);
});
