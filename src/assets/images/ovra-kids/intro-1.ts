import { createDrawing } from '@/assets/vectors/createDrawing';

/** A pram. */
export const Intro1 = createDrawing(
  [66, 38, 12],
  [
    ['M62 84L50 66H40', 'primaryOnContainer', 4],
    ['M62 84h80a40 38 0 0 1-80 0z', 'primaryPrimary'],
    ['M102 80V44a40 36 0 0 1 40 36z', 'B08'],
    ['M102 80V44a40 36 0 0 0-28 10z', 'primaryOnFixedVariant'],
    ['M80 124a9 9 0 1 0 .1 0zM124 124a9 9 0 1 0 .1 0z', 'primaryOnFixedVariant'],
  ],
);
