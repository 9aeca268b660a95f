import { chooseLabelPlace } from './labelPlace';

const size = { width: 100, height: 20 };
// At the right under and above a reference line at 100, and at the left under it.
const places = [
  { x: 200, y: 104, ...size },
  { x: 200, y: 76, ...size },
  { x: 0, y: 104, ...size },
];
/** Through these heights, 100 apart. */
const line = (...heights: number[]) => heights.map((y, index) => ({ x: index * 100, y }));

test.each([
  ['takes the best place when it is free', line(50, 50, 50, 50), undefined, 0],
  ['gives way to a line that ends just under the reference', line(50, 50, 90, 115), undefined, 2],
  ['sees a stretch that passes between two corners', line(20, 20, 20, 180), undefined, 2],
  ['goes above a line that stays below', line(110, 110, 110, 110), undefined, 1],
  ['keeps a place that is still free', line(50, 50, 50, 50), 2, 2],
  ['leaves a place that the line has reached', line(110, 110, 110, 110), 2, 1],
])('a label %s', (_name, corners, kept, expected) => {
  expect(chooseLabelPlace(places, corners, kept)).toBe(expected);
});
