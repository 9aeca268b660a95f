/*
 * Draws a solid triangle pointing up, the mirror image of `CaretDownFilled` about y 12.
 */
import { createIcon } from './createIcon';

export const CaretUpFilled = createIcon('M0 19H24V16.5L13.2 5.5A1.7 1.7 0 0 0 10.8 5.5L0 16.5Z');
