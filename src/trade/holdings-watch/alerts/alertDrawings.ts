import { createDrawing } from '@/assets/vectors/createDrawing';
import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

const outline = { color: '#000000', thickness: 1.5, isScaled: true };

/** A dollar sign in cross-hairs. */
export const ic_target_price = createLineIcon(
  24,
  24,
  'M4 12a8 8 0 1 0 16 0a8 8 0 1 0-16 0M12 1v3M12 20v3M1 12h3M20 12h3M12 7.5V9M12 15v1.5M14 9h-2.5a1.5 1.5 0 0 0 0 3h1a1.5 1.5 0 0 1 0 3H10',
  outline,
);

export const ic_stock_movement = createLineIcon(
  24,
  24,
  'M3 4v16h18M6 15l4-5 3.5 3L20 6M16 6h4v4',
  outline,
);

export const AlarmClock = createDrawing(
  [146, 52, 14],
  [
    ['M80 124l-7 12M120 124l7 12M66 70l15-13M134 70l-15-13', 'primaryOnContainer', 7],
    ['M64 98a36 36 0 1 0 72 0a36 36 0 1 0-72 0z', 'primaryPrimary'],
    ['M72 98a28 28 0 1 0 56 0a28 28 0 1 0-56 0z', 'primaryContainerLow'],
    ['M100 80v18l12 8', 'primaryOnContainer', 4],
  ],
);
