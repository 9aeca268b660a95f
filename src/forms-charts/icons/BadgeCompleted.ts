/*
 * Draws a solid square of 6 units with corners of radius 2, filling its box.
 */
import { createIcon } from './createIcon';

export const BadgeCompleted = createIcon(
  'M2 0H4A2 2 0 0 1 6 2V4A2 2 0 0 1 4 6H2A2 2 0 0 1 0 4V2A2 2 0 0 1 2 0Z',
  { box: 6, color: 'materialOnSurfaceVariant' },
);
