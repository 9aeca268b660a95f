import { sliderActualValue, sliderValue } from './sliderScale';

test.each([
  [0, 1],
  [1, 100],
  [9, 900],
  [10, 1_000],
  [18, 9_000],
  [19, 10_000],
  [36, 900_000],
  [45, 9_000_000],
  [46, 10_000_000],
  [63, 900_000_000],
])('position %i stands for %i', (position, amount) => {
  expect(sliderActualValue(position)).toBe(amount);
});

test('an amount that was dragged to leaves the thumb where it is', () => {
  const positions = Array.from({ length: 55 }, (_, index) => index + 1);
  expect(positions.map((position) => sliderValue(sliderActualValue(position)))).toEqual(positions);
});

test.each([
  [0, 1],
  [1, 0.01],
  ['150', 1.5],
  [12_345, 19.2345],
])('%p puts the thumb at %p', (amount, position) => {
  expect(sliderValue(amount)).toBeCloseTo(position, 6);
});

test.each([-1, 100_000_001, 'much', undefined])('%p has no position', (amount) => {
  expect(sliderValue(amount)).toBeUndefined();
});
