/*
 * Draws a solid triangle pointing right, its corners rounded by a radius of 1.
 */
import { createIcon } from './createIcon';

export const CaretRightFilled = createIcon(
  'M5.5 3A1 1 0 0 1 7.1 2.2L19.1 11.2A1 1 0 0 1 19.1 12.8L7.1 21.8A1 1 0 0 1 5.5 21V3Z',
);
