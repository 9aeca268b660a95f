import { createDrawing } from '@/assets/vectors/createDrawing';

/** A shield with a per cent sign. */
export const ucits_intro = createDrawing(
  [140, 58, 18],
  [
    ['M98 52l36 13v32c0 22-15 37-36 46-21-9-36-24-36-46V65z', 'primaryPrimary'],
    ['M98 52l36 13v32c0 22-15 37-36 46z', 'primaryOnContainer'],
    ['M111 80l-26 30', 'primaryOnPrimary', 5],
    [
      'M86 77a6 6 0 1 0 0 12 6 6 0 0 0 0-12zM110 101a6 6 0 1 0 0 12 6 6 0 0 0 0-12z',
      'primaryOnPrimary',
    ],
  ],
);
