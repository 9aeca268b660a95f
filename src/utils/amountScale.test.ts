import { sliderActualValue, sliderPosition } from './amountScale';

test.each([
  [0, 0],
  [9, 900],
  [10, 1000],
  [18, 9000],
  [19, 10_000],
  [27, 90_000],
  [28, 100_000],
  [37, 1_000_000],
  [45, 9_000_000],
  [46, 10_000_000],
])('position %i is the amount %i, and back', (position, amount) => {
  expect(sliderActualValue(position)).toBe(amount);
  expect(sliderPosition(amount)).toBe(position);
});

test.each([
  [1500, 10.5],
  [-1, undefined],
  [10_000_001, undefined],
  [Number.NaN, undefined],
])('the amount %d has the position %s', (amount, position) => {
  expect(sliderPosition(amount)).toBe(position);
});
