import { createDrawing } from './createDrawing';

const cloud = 'M62 110a20 20 0 0 1 3-39.5 30 30 0 0 1 57-5A24 24 0 0 1 140 110z';

/** A cloud over the hills, where something failed. */
export const ErrorDrawing = createDrawing(
  [66, 58, 12],
  [
    [cloud, 'materialSurfaceBright'],
    [cloud, 'primaryOnContainer', 4],
    ['M101 76v14M101 99v.1', 'primaryPrimary', 6],
    ['M84 122v8M101 122v14M118 122v8', 'B08', 4],
  ],
);
