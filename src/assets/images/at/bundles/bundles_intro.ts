import { createDrawing } from '@/assets/vectors/createDrawing';

/** Three rising columns in one basket. */
export const bundles_intro = createDrawing(
  [142, 58, 17],
  [
    ['M70 104V84a3 3 0 0 1 3-3h11a3 3 0 0 1 3 3v20z', 'primaryOutlineVariant'],
    ['M91 104V70a3 3 0 0 1 3-3h11a3 3 0 0 1 3 3v34z', 'B08'],
    ['M112 104V55a3 3 0 0 1 3-3h11a3 3 0 0 1 3 3v49z', 'primaryOnContainer'],
    ['M60 104h80l-8 36a5 5 0 0 1-5 4H73a5 5 0 0 1-5-4z', 'primaryPrimary'],
    ['M57 104h86', 'primaryOnFixedVariant', 8],
    ['M83 118l2 16M100 118v16M117 118l-2 16', 'primaryOnPrimary', 4],
  ],
);
