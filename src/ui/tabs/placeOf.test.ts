/*
 * Checks that `placeOf` blends neighbouring boxes evenly and stays on the first or last beyond the
 * ends.
 */
import { placeOf } from './placeOf';

const boxes = [
  { x: 2, width: 40 },
  { x: 42, width: 80 },
];

it.each([
  [0, { x: 2, width: 40 }],
  [0.5, { x: 22, width: 60 }],
  [1, { x: 42, width: 80 }],
  [-0.2, { x: 2, width: 40 }],
  [1.4, { x: 42, width: 80 }],
])('the slider moves and stretches between tabs: %d', (position, box) =>
  expect(placeOf(position, boxes)).toEqual(box),
);
