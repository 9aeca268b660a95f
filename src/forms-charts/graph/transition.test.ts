/*
 * Checks which shape a line moves on from when new data arrives, which moves are large enough to
 * animate, and how paths are blended, flattened and cut.
 */
import { type GraphPath, interpolate, splitPath, toSvgPath } from './path';
import { getTransition, isVisibleMove, lowerTo, spreadAlong } from './transition';

/**
 * Corners stand 10 apart, so `line(10, 20)` draws M0 10L10 20.
 */
const line = (...heights: number[]): GraphPath =>
  heights.map((y, index) => [index === 0 ? 'M' : 'L', index * 10, y]);
const flatTo = (path: GraphPath) => lowerTo(100, path);

const before = { from: line(0, 0, 0), to: line(50, 50, 50) };
const same = line(10, 20, 30);
const shorter = line(10, 20);

// At progress 0.5 the old line is halfway from 0 to 50, hence 25. Three corners don't blend with
// two, so there `isNewGraph` decides between rising and standing still.
test.each([
  ['the first line rises', undefined, 1, same, true, flatTo(same)],
  ['a line moves on from the last one', before, 1, same, false, before.to],
  ['a line moves on from what is on the screen', before, 0.5, same, false, line(25, 25, 25)],
  ['a line of another length rises', before, 1, shorter, true, flatTo(shorter)],
  ['the same data in another length is there at once', before, 1, shorter, false, shorter],
] as const)('%s', (_name, previous, progress, next, isNewGraph, from) => {
  expect(getTransition({ previous, progress, next, flat: flatTo(next), isNewGraph })).toEqual({
    from,
    to: next,
  });
});

// The largest move is 0.9 in the first case and 2 in the second, on either side of the threshold
// of 1.
test.each([
  [line(10, 20.4, 30.9), false],
  [line(10, 20, 32), true],
])('only a move that can be seen is animated', (to, isVisible) => {
  expect(isVisibleMove({ from: same, to })).toBe(isVisible);
});

test('a blend is the old path at 0 and the new one at 1', () => {
  // The target is the first argument and the start the second.
  expect(interpolate(same, before.to, 0)).toEqual(before.to);
  expect(interpolate(same, before.to, 1)).toEqual(same);
});

test('the flat shape of a static graph is spread over the width', () => {
  expect(spreadAlong(50, 101, 4)).toEqual([
    ['M', 0, 50],
    ['L', 0, 50],
    ['L', 25, 50],
    ['L', 50, 50],
    ['L', 75, 50],
  ]);
});

// A cut at 15 falls between two corners, so the blended corner 15, 25 ends the left part and
// starts the right one.
test.each([
  [15, 'M0 10L10 20L15 25', 'M15 25L20 30'],
  [-1, '', 'M0 10L10 20L20 30'],
  [20, 'M0 10L10 20L20 30', ''],
])('a line is cut at %d', (x, left, right) => {
  expect(splitPath(same, x).map(toSvgPath)).toEqual([left, right]);
});
