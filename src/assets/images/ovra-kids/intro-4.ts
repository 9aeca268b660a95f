import { createDrawing } from '@/assets/vectors/createDrawing';

/** Bars that grow like a plant. */
export const Intro4 = createDrawing(
  [60, 54, 16],
  [
    ['M60 112h20v28H60zM90 94h20v46H90z', 'B08'],
    ['M120 76h20v64h-20z', 'primaryPrimary'],
    ['M130 76V54', 'primaryOnContainer', 4],
    ['M130 62c-2-14-12-18-24-18 0 12 10 20 24 18z', 'primaryOnFixedVariant'],
    ['M130 58c0-14 8-22 22-24 2 14-8 24-22 24z', 'primaryPrimary'],
  ],
);
