import { pieSlices } from './pieSlices';

const slicesOf = (percents: number[]) =>
  pieSlices(
    percents.map((percent) => ({ percent, color: 'red' })),
    100,
    130,
  ).map(({ share, startAngle, x, y }) =>
    [share, startAngle, x, y].map((value) => Number(value.toFixed(2))),
  );

test.each([
  [
    'three shares',
    [50, 30, 20],
    [
      [0.5, 0, 230, 100],
      [0.3, 180, -5.17, 176.41],
      [0.2, 288, 23.59, -5.17],
    ],
  ],
  ['one entry on a scale of its own', [7], [[1, 0, 100, 230]]],
  ['nothing but zeros', [0, 0], []],
])('share, start angle and label point of %s', (_, percents, slices) => {
  expect(slicesOf(percents)).toEqual(slices);
});
