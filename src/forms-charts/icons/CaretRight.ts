/*
 * Draws a right chevron, the mirror image of `CaretLeft` about x 12.
 */
import { createIcon } from './createIcon';

export const CaretRight = createIcon(
  'M7.707 2.293L16.707 11.293A1 1 0 0 1 16.707 12.707L7.707 21.707A1 1 0 0 1 6.293 20.293L14.586 12L6.293 3.707A1 1 0 0 1 7.707 2.293Z',
);
