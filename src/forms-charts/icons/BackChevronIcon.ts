/*
 * Draws a left chevron as an open line, whose ends stay 1 unit inside the 10 by 18 box to leave
 * room for half the thickness, 0.75.
 */
import { createLineIcon } from './createLineIcon';

export const BackChevronIcon = createLineIcon(10, 18, 'M9 1L1.57 8.43A.8 .8 0 0 0 1.57 9.57L9 17', {
  color: '#111',
  thickness: 1.5,
});
