import { createDrawing } from './createDrawing';

/** A signal that is crossed out. */
export const NoInternetDrawing = createDrawing(
  [64, 60, 14],
  [
    ['M60 74a57 57 0 0 1 80 0', 'B08', 8],
    ['M74 90a37 37 0 0 1 52 0', 'primaryPrimary', 8],
    ['M100 110v.1', 'primaryOnContainer', 16],
    ['M66 118L134 54', 'primaryContainerLow', 14],
    ['M66 118L134 54', 'primaryOnContainer', 5],
  ],
);
