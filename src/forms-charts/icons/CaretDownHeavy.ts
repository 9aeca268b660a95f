/*
 * Draws a down chevron as a closed outline 3 units thick with round ends.
 */
import { createIcon } from './createIcon';

export const CaretDownHeavy = createIcon(
  'M2.939 9.061L10.939 17.061A1.5 1.5 0 0 0 13.061 17.061L21.061 9.061A1.5 1.5 0 0 0 18.939 6.939L12 13.879L5.061 6.939A1.5 1.5 0 0 0 2.939 9.061Z',
);
