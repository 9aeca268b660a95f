import { createDrawing } from '@/assets/vectors/createDrawing';

/** A price that reaches its limit. */
export const limit = createDrawing(
  [60, 64, 12],
  [
    [
      'M52 104h.1M64 104h.1M76 104h.1M88 104h.1M100 104h.1M112 104h.1M124 104h.1M136 104h.1M148 104h.1',
      'B08',
      4,
    ],
    ['M54 74c18 4 24 22 40 16s24-24 54-34', 'primaryPrimary', 5],
    ['M120 72v32', 'primaryOnContainer', 4],
    ['M120 72v.1', 'primaryOnContainer', 13],
  ],
);

/** An order that waits for its time. */
export const waiting = createDrawing(
  [142, 60, 14],
  [
    ['M98 54a36 36 0 1 0 .1 0z', 'materialSurfaceBright'],
    ['M98 54a36 36 0 1 0 .1 0z', 'primaryOnContainer', 5],
    ['M98 70v20l14 10', 'primaryPrimary', 5],
  ],
);

/** Profit and loss kept between two lines. */
export const guarded = createDrawing(
  [140, 98, 12],
  [
    ['M54 64h92M54 116h92', 'primaryOnContainer', 4],
    ['M56 98l22-18 18 20 22-26 26 12', 'primaryPrimary', 5],
  ],
);
