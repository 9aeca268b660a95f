import { createDrawing } from './createDrawing';

/** A seal with a tick, for what went through. */
export const TradeSuccessDrawing = createDrawing(
  [138, 58, 18],
  [
    ['M80 112l-8 36 16-7 10 11 4-36zM118 112l8 36-16-7-10 11-4-36z', 'primaryOnFixedVariant'],
    ['M99 54a34 34 0 1 0 0 68 34 34 0 0 0 0-68z', 'primaryPrimary'],
    ['M84 89l11 11 20-23', 'primaryOnPrimary', 6],
  ],
);
