/*
 * Draws a cross centred on 12, 12 as one outline, with arms 3 units thick and round ends.
 */
import { createIcon } from './createIcon';

export const CancelHeavy = createIcon(
  'M3.439 5.561A1.5 1.5 0 0 1 5.561 3.439L12 9.879L18.439 3.439A1.5 1.5 0 0 1 20.561 5.561L14.121 12L20.561 18.439A1.5 1.5 0 0 1 18.439 20.561L12 14.121L5.561 20.561A1.5 1.5 0 0 1 3.439 18.439L9.879 12Z',
);
