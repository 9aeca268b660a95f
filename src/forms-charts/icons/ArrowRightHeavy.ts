/*
 * Draws a right arrow as one closed outline, its shaft 3 units thick between 10.5 and 13.5.
 */
import { createIcon } from './createIcon';

export const ArrowRightHeavy = createIcon(
  'M21.56 10.94L13.56 2.94A1.5 1.5 0 0 0 11 4A1.5 1.5 0 0 0 11.44 5.06L16.88 10.5H3.5A1.5 1.5 0 0 0 2 12A1.5 1.5 0 0 0 3.5 13.5H16.88L11.44 18.94A1.5 1.5 0 0 0 11.44 21.06A1.5 1.5 0 0 0 13.56 21.06L21.56 13.06A1.5 1.5 0 0 0 21.56 10.94Z',
);
