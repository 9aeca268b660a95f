import { createDrawing } from '@/assets/vectors/createDrawing';

/** Two coins that change places. */
export const NoConversionsDrawing = createDrawing(
  [142, 50, 14],
  [
    ['M74 66a24 24 0 1 0 0 48 24 24 0 0 0 0-48z', 'primaryPrimary'],
    ['M74 74a16 16 0 1 0 0 32 16 16 0 0 0 0-32z', 'primaryOnPrimary', 3],
    ['M126 82a24 24 0 1 0 0 48 24 24 0 0 0 0-48z', 'primaryOnFixedVariant'],
    ['M126 90a16 16 0 1 0 0 32 16 16 0 0 0 0-32z', 'primaryOnPrimary', 3],
    ['M94 52c12-8 26-6 32 8M126 60l2-12M126 60l-11-4', 'primaryOnContainer', 4],
    ['M106 142c-12 6-24 4-30-8M76 134l-3 11M76 134l11 4', 'primaryOnContainer', 4],
  ],
);
