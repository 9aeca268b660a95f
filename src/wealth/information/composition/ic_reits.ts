/*
 * Builds a line icon from four path strings joined into one; each starts with an absolute `M`, so
 * they need no separator.
 */
import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

/**
 * Left open at x = 9, where the tower's wall closes it.
 */
const LOW_BLOCK = 'M9 24H1.5V14.5L9 11M4 24v-3M6.5 24v-3';
const TOWER = 'M9 24V8l4-3.5L17 8v16H9M13 4.5v-3M11 10l4 3-4 3 4 3-4 3';
const RIGHT_BLOCK = 'M17 24h7.5V11.5L20.75 9 17 11.5';
const FLOORS = 'M19.25 13.5h3M19.25 15.6h3M19.25 17.7h3M19.25 19.8h3M19.25 21.9h3';

/** Three buildings side by side. */
export const Ic_Reits = createLineIcon(26, 26, LOW_BLOCK + TOWER + RIGHT_BLOCK + FLOORS, {
  thickness: 1.25,
  isScaled: true,
});
