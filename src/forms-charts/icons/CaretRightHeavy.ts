/*
 * Draws a right chevron, which is `CaretDownHeavy` with x and y swapped.
 */
import { createIcon } from './createIcon';

export const CaretRightHeavy = createIcon(
  'M9.061 2.939L17.061 10.939A1.5 1.5 0 0 1 17.061 13.061L9.061 21.061A1.5 1.5 0 0 1 6.939 18.939L13.879 12L6.939 5.061A1.5 1.5 0 0 1 9.061 2.939Z',
);
