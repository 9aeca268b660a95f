/*
 * Draws a framed note with a dollar sign and the edge of a second note showing at the lower right.
 */
import { createIcon } from './createIcon';

const NOTE = 'M1 3H20V17H1ZM3 5V15H18V5Z';
const DOLLAR =
  'M9.9 5.8H11.1V6.8H12.6V8H10a.7 .7 0 0 0 0 1.4H11a1.9 1.9 0 0 1 .1 3.8V14.2H9.9V13.2H8.4V12H11a.7 .7 0 0 0 0-1.4H10a1.9 1.9 0 0 1-.1-3.8Z';
const NOTE_BEHIND = 'M22 7H24V21H5V19H22Z';

/**
 * Each piece starts with an absolute M, so they can be joined without a separator.
 */
export const CashDollarStack = createIcon(NOTE + DOLLAR + NOTE_BEHIND);
