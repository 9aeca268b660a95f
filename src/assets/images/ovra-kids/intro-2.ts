import { createDrawing } from '@/assets/vectors/createDrawing';

/** The cap of a graduate. */
export const Intro2 = createDrawing(
  [144, 46, 14],
  [
    ['M70 86v28c16 14 44 14 60 0V86z', 'primaryOnFixedVariant'],
    ['M100 50l58 26-58 26-58-26z', 'primaryPrimary'],
    ['M150 80v34', 'primaryOnContainer', 3],
    ['M150 112l-6 14h12z', 'B08'],
  ],
);
