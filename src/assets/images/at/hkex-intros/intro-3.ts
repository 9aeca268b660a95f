import { createDrawing } from '@/assets/vectors/createDrawing';

/** A junk under sail. */
export const Intro3 = createDrawing(
  [138, 62, 18],
  [
    ['M104 116V44c20 14 28 42 26 72z', 'primaryPrimary'],
    ['M98 116V62c-18 10-28 30-28 54z', 'B08'],
    ['M106 68h14M106 84h20M106 100h22M96 84H82M96 100H76', 'primaryContainerLow', 1.5],
    ['M101 124V40', 'primaryOnContainer', 3],
    ['M54 118c30 6 64 6 94-2l-14 24H70z', 'primaryOnFixedVariant'],
  ],
);
