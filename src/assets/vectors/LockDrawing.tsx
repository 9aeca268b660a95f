import { createDrawing } from './createDrawing';

export const LockDrawing = createDrawing(
  [146, 52, 14],
  [
    ['M82 74V60a18 18 0 0 1 36 0v14', 'primaryPrimary', 7],
    [
      'M72 74h56a4 4 0 0 1 4 4v36a4 4 0 0 1-4 4H72a4 4 0 0 1-4-4V78a4 4 0 0 1 4-4z',
      'primaryPrimary',
    ],
    ['M100 90v12', 'primaryContainerLow', 6],
  ],
);
