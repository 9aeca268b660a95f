import { createIcon } from '@/forms-charts/icons/createIcon';

const canvas = { box: 80 };

/** An arrow that is stacked up from blocks. */
export const Growth = createIcon(
  'M40 4 68 32H12zM28 36h24v11H28zM28 51h24v11H28zM28 66h24v11H28z',
  canvas,
);

const candle = (x: number, top: number, height: number) =>
  [
    `M${x + 6} ${top - 10}h4v10h-4z`,
    `M${x} ${top}h16v${height}h-16z`,
    `M${x + 4} ${top + 4}h8v${height - 8}h-8z`,
    `M${x + 6} ${top + height}h4v10h-4z`,
  ].join('');

export const HollowCandlesticks = createIcon(
  candle(6, 36, 28) + candle(32, 24, 30) + candle(58, 14, 28),
  canvas,
);

const triangle = (x: number, top: number) => `M${x} ${top}l12 22h-24z`;

/** A pyramid of six triangles. */
export const Secure = createIcon(
  [
    triangle(40, 5),
    triangle(27, 29),
    triangle(53, 29),
    triangle(14, 53),
    triangle(40, 53),
    triangle(66, 53),
  ].join(''),
  canvas,
);
