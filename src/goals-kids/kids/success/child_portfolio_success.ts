import { createDrawing } from '@/assets/vectors/createDrawing';

/** A kite above the hills. */
export const child_portfolio_success = createDrawing(
  [58, 62, 14],
  [
    ['M112 98c-14 10-2 18-14 26s-10 10-6 16', 'primaryOnContainer', 3],
    ['M112 28l26 34-26 36-26-36z', 'primaryPrimary'],
    ['M112 28l26 34h-26z', 'B08'],
    ['M112 62v36L86 62z', 'primaryOnFixedVariant'],
    ['M100 112l-12-2 4 10zM100 112l10 6-2-11z', 'B08'],
  ],
);
