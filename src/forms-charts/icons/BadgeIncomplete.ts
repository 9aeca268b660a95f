/*
 * Draws a rounded square as a ring 1.25 units thick; the inner outline runs the opposite way
 * round, which makes it a hole.
 */
import { createIcon } from './createIcon';

export const BadgeIncomplete = createIcon(
  'M2 0H4A2 2 0 0 1 6 2V4A2 2 0 0 1 4 6H2A2 2 0 0 1 0 4V2A2 2 0 0 1 2 0ZM2 1.25A.75 .75 0 0 0 1.25 2V4A.75 .75 0 0 0 2 4.75H4A.75 .75 0 0 0 4.75 4V2A.75 .75 0 0 0 4 1.25Z',
  { box: 6, color: 'materialOnSurfaceVariant' },
);
