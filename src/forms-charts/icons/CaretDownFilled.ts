/*
 * Draws a solid triangle pointing down, 24 units wide with a rounded tip.
 */
import { createIcon } from './createIcon';

export const CaretDownFilled = createIcon('M0 5H24V7.5L13.2 18.5A1.7 1.7 0 0 1 10.8 18.5L0 7.5Z');
