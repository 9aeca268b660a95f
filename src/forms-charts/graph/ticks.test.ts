/*
 * Pins the axis arithmetic to worked numbers: even spacing, air round a line, and round ticks that
 * hold the given values.
 */
import { calculateMinMaxSmooth, getRoundTicks, getTickValues } from './ticks';

test.each([
  [0, 100, 5, false, [0, 25, 50, 75, 100]],
  [0, 1, 2, false, [0, 1]],
  [0, 10, 4, true, [0, 3, 7, 10]],
  [0, 0.3, 4, false, [0, 0.1, 0.2, 0.3]],
  [5, 9, 1, false, [5]],
] as const)('ticks from %d to %d', (minimum, maximum, count, whole, ticks) => {
  const values = getTickValues(minimum, maximum, count, whole);
  expect(values).toHaveLength(count);
  ticks.forEach((tick, index) => expect(values[index]).toBeCloseTo(tick));
  // With more than one tick the last is the maximum itself, not a sum of steps, so it has to match
  // exactly.
  expect(values.at(-1)).toBe(ticks.at(-1));
});

// Different ends get a tenth of their distance as air; equal ones get a hundredth of the value,
// but at least 1.
test.each([
  [100, 200, 90, 210],
  [50, 50, 49, 51],
  [1000, 1000, 990, 1010],
])('air round %d to %d', (lowest, highest, axisMinimum, axisMaximum) => {
  expect(calculateMinMaxSmooth(lowest, highest)).toEqual({ axisMinimum, axisMaximum });
});

// In the first case 546 / 3 = 182 gives a unit of 10, so the axis starts at 103690 and takes steps
// of 190.
test.each([
  [
    [103_692, 104_238],
    [103_690, 103_880, 104_070, 104_260],
  ],
  [
    [1000, 1000],
    [990, 997, 1004, 1011],
  ],
  [
    [0, 0],
    [0, 1, 2, 3],
  ],
])('the round ticks of %j', (values, ticks) => {
  expect(getRoundTicks(values)).toEqual({ ticks, y: { min: ticks[0], max: ticks.at(-1) } });
});
