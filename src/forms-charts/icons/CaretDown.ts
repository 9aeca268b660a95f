/*
 * Draws a down chevron as a closed outline 2 units thick with round ends.
 */
import { createIcon } from './createIcon';

export const CaretDown = createIcon(
  'M2.293 7.707L11.293 16.707A1 1 0 0 0 12.707 16.707L21.707 7.707A1 1 0 0 0 20.293 6.293L12 14.586L3.707 6.293A1 1 0 0 0 2.293 7.707Z',
);
