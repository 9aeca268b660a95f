/*
 * Draws a thick tick as one closed outline, its ends rounded by a radius of 2.
 */
import { createIcon } from './createIcon';

export const CheckFilled = createIcon(
  'M8.94 15.61L4.91 11.59A2 2 0 0 0 1.5 13A2 2 0 0 0 2.09 14.41L7.59 19.91A2 2 0 0 0 10.47 19.85L21.97 7.35A2 2 0 0 0 21.85 4.53A2 2 0 0 0 19.03 4.65L8.94 15.61Z',
);
