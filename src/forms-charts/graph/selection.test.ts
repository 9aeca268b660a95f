/*
 * Checks by plain numbers which touches scroll, which point a finger selects and where its tooltip
 * stands.
 */
import {
  getSelectedIndex,
  getSelectedIndexInRange,
  getTooltipPosition,
  LABEL_HEIGHT,
  isScroll,
} from './selection';

const plotted = Array.from({ length: 11 }, (_, index) => ({
  position: { x: 20 + index * 10, y: 0 },
  point: {},
}));

// Across, the limit is 5 * √3, about 8.66, so 8 scrolls and 9 doesn't; 5 down is still within the
// slop.
test.each([
  [8, -6, true],
  [9, 6, false],
  [0, 5, false],
])('a touch that went %d across and %d down scrolls the page: %s', (across, down, scrolls) => {
  expect(isScroll(across, down)).toBe(scrolls);
});

// The line runs from 20 to 120. At 29 the share is 0.09, and 0.9 rounds down to 0, though the
// second point is nearer.
test.each([
  ['left of the line', 3, 0],
  ['within the first share', 29, 0],
  ['at 55 % of the way', 75, 5],
  ['just before the end', 119, 9],
  ['right of the line', 300, 10],
])('a finger %s selects by its share of the way', (_name, x, index) => {
  expect(getSelectedIndex(x, plotted)).toBe(index);
});

// With its last date at 5, a series is 50 wide, so (60 - 10) / 50 is already its end.
test.each([
  ['a whole series', 10, 60, 5],
  ['a shorter series reaches its end earlier', 5, 60, 10],
  ['a finger in the padding', 10, 4, 0],
  ['a finger beyond the end', 10, 500, 10],
])('on a common range: %s', (_name, lastDate, x, index) => {
  const plot = { width: 100, padding: 10, x: { min: 0, max: 10 } };
  expect(getSelectedIndexInRange(x, 11, lastDate, plot)).toBe(index);
  expect(getSelectedIndexInRange(x, 1, lastDate, plot)).toBe(0);
});

// Above is 100 - 33.3; for 58 that leaves 24.7, less than the height of 25, so the tooltip goes to
// 58 + 8.3.
test.each([
  ['above its dot', { x: 100, y: 100 }, { left: 70, top: 67 }],
  ['below a dot near the top', { x: 100, y: 58 }, { left: 70, top: 66 }],
  ['inside the left edge', { x: 5, y: 100 }, { left: 0, top: 67 }],
  ['inside the right edge', { x: 195, y: 100 }, { left: 140, top: 67 }],
])('a tooltip stands %s', (_name, dot, place) => {
  const { left, top } = getTooltipPosition(dot, { width: 60, height: LABEL_HEIGHT }, 200);
  expect({ left, top: Math.round(top) }).toEqual(place);
});
