/*
 * Draws an up chevron, the mirror image of `CaretDownHeavy` about y 12.
 */
import { createIcon } from './createIcon';

export const CaretUpHeavy = createIcon(
  'M2.939 14.939L10.939 6.939A1.5 1.5 0 0 1 13.061 6.939L21.061 14.939A1.5 1.5 0 0 1 18.939 17.061L12 10.121L5.061 17.061A1.5 1.5 0 0 1 2.939 14.939Z',
);
