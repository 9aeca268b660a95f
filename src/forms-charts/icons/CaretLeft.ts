/*
 * Draws a left chevron as a closed outline 2 units thick with round ends.
 */
import { createIcon } from './createIcon';

export const CaretLeft = createIcon(
  'M16.293 2.293L7.293 11.293A1 1 0 0 0 7.293 12.707L16.293 21.707A1 1 0 0 0 17.707 20.293L9.414 12L17.707 3.707A1 1 0 0 0 16.293 2.293Z',
);
