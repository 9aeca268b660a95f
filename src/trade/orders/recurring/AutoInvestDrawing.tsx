import { createDrawing } from '@/assets/vectors/createDrawing';

/** A calendar with a tick. */
export const AutoInvestDrawing = createDrawing(
  [140, 56, 18],
  [
    [
      'M70 62h60a8 8 0 0 1 8 8v56a8 8 0 0 1-8 8H70a8 8 0 0 1-8-8V70a8 8 0 0 1 8-8z',
      'primaryPrimary',
    ],
    ['M70 62h60a8 8 0 0 1 8 8v12H62V70a8 8 0 0 1 8-8z', 'primaryOnFixedVariant'],
    ['M82 55v13M118 55v13', 'primaryOutlineVariant', 6],
    ['M85 108l10 10 20-21', 'primaryOnPrimary', 6],
  ],
);
