import { createDrawing } from './createDrawing';

/** A magnifying glass with nothing under it. */
export const NoResultsDrawing = createDrawing(
  [138, 56, 17],
  [
    ['M114 112l22 24', 'primaryOnFixedVariant', 11],
    ['M92 54a34 34 0 1 0 0 68 34 34 0 0 0 0-68z', 'primaryPrimary'],
    ['M92 63a25 25 0 1 0 0 50 25 25 0 0 0 0-50z', 'primaryOnPrimary'],
    ['M76 86a16 16 0 0 1 14-14', 'primaryOutlineVariant', 4],
  ],
);
