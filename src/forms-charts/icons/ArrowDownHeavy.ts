/*
 * Draws a down arrow as one closed outline, its shaft 3 units wide between 10.5 and 13.5.
 */
import { createIcon } from './createIcon';

export const ArrowDownHeavy = createIcon(
  'M13.5 16.88V3.5A1.5 1.5 0 0 0 12 2A1.5 1.5 0 0 0 10.5 3.5V16.88L5.06 11.44A1.5 1.5 0 0 0 2.94 11.44A1.5 1.5 0 0 0 2.94 13.56L10.94 21.56A1.5 1.5 0 0 0 13.06 21.56L21.06 13.56A1.5 1.5 0 0 0 20 11A1.5 1.5 0 0 0 18.94 11.44L13.5 16.88Z',
);
