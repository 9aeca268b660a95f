/*
 * Draws a tick as one closed outline, its ends rounded by a radius of 1.
 */
import { createIcon } from './createIcon';

export const Check = createIcon(
  'M2.293 13.707L8.293 19.707A1 1 0 0 0 9.735 19.678L21.735 6.678A1 1 0 0 0 20.265 5.322L8.971 17.557L3.707 12.293A1 1 0 0 0 2.293 13.707Z',
);
