/*
 * Draws a rounded square with two triangles inside it, on either side of the diagonal from top
 * left to bottom right.
 */
import { createIcon } from './createIcon';

export const BadgeInProgress = createIcon(
  'M2 0H4A2 2 0 0 1 6 2V4A2 2 0 0 1 4 6H2A2 2 0 0 1 0 4V2A2 2 0 0 1 2 0ZM2.134 1.25H4A.75 .75 0 0 1 4.75 2V3.866ZM1.25 2.134V4A.75 .75 0 0 0 2 4.75H3.866Z',
  { box: 6, color: 'materialOnSurfaceVariant' },
);
