import { createDrawing } from '@/assets/vectors/createDrawing';

/** A shield. */
export const Intro3 = createDrawing(
  [56, 58, 14],
  [
    ['M100 40l40 14v30c0 26-16 42-40 52-24-10-40-26-40-52V54z', 'primaryPrimary'],
    ['M100 40v96c-24-10-40-26-40-52V54z', 'B08'],
    ['M83 88l13 13 23-26', 'primaryOnPrimary', 7],
  ],
);
