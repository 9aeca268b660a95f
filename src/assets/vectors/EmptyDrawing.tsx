import { createDrawing } from './createDrawing';

/** A seedling, where nothing is yet. */
export const EmptyDrawing = createDrawing(
  [134, 66, 20],
  [
    ['M98 136V84', 'primaryOnContainer', 4],
    ['M98 104c-2-20-16-28-34-28 0 20 14 30 34 28z', 'primaryPrimary'],
    ['M98 92c0-22 14-34 34-36 2 22-12 36-34 36z', 'B08'],
    ['M76 136h44l-4 16H80z', 'primaryOnFixedVariant'],
  ],
);
