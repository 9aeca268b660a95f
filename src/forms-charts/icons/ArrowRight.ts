/*
 * Draws a right arrow as one closed outline, its shaft 2 units thick around y 12.
 */
import { createIcon } from './createIcon';

export const ArrowRight = createIcon(
  'M21.71 11.29L13.71 3.29A1 1 0 0 0 12.29 3.29A1 1 0 0 0 12.29 4.71L18.59 11H3A1 1 0 0 0 2 12A1 1 0 0 0 3 13H18.59L12.29 19.29A1 1 0 0 0 13 21A1 1 0 0 0 13.71 20.71L21.71 12.71A1 1 0 0 0 21.71 11.29Z',
);
