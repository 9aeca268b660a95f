/*
 * Checks the place of the line under the tabs and the scroll offset of the bar.
 */
import { highlighterAt, offsetOfTab } from './tabPlaces';

const tabs = [
  { x: 16, width: 60 },
  { x: 92, width: 100 },
  { x: 208, width: 80 },
  { x: 304, width: 120 },
];

// At 2.5 the line is halfway between the last two tabs: x is 208 + 0.5 * 96 = 256.
test.each([
  [0, { x: 16, width: 60 }],
  [2.5, { x: 256, width: 100 }],
  [3, { x: 304, width: 120 }],
  // Beyond the last tab it goes on as it came.
  [3.5, { x: 352, width: 140 }],
])('at %s the line is at %j', (index, place) => {
  expect(highlighterAt(index, tabs)).toEqual(place);
});

test('a single tab, or none that is measured, has no line', () => {
  expect(highlighterAt(0, tabs.slice(0, 1))).toEqual({ x: 0, width: 0 });
  expect(highlighterAt(1, [])).toEqual({ x: 0, width: 0 });
});

// The third tab needs 208 - (360 - 80) / 2 = 68.
test('the bar brings the tab into the middle, and begins at its start', () => {
  expect(offsetOfTab(2, tabs, 360)).toBe(68);
  expect(offsetOfTab(0, tabs, 360)).toBe(0);
  expect(offsetOfTab(3, [], 360)).toBe(0);
});
