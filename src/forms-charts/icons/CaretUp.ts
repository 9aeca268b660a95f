/*
 * Draws an up chevron, the mirror image of `CaretDown` about y 12.
 */
import { createIcon } from './createIcon';

export const CaretUp = createIcon(
  'M2.293 16.293L11.293 7.293A1 1 0 0 1 12.707 7.293L21.707 16.293A1 1 0 0 1 20.293 17.707L12 9.414L3.707 17.707A1 1 0 0 1 2.293 16.293Z',
);
