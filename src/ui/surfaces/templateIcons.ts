/*
 * Three icons, each built by `createIcon` from one path whose coordinates stay between 2 and 22.
 */
import { createIcon } from '@/forms-charts/icons/createIcon';

/**
 * The arrow runs against the direction of the sheet's outline, so it is cut out as a hole under
 * either SVG fill rule.
 */
export const DocumentDownFilled = createIcon(
  'M6 2H14L20 8V20A2 2 0 0 1 18 22H6A2 2 0 0 1 4 20V4A2 2 0 0 1 6 2ZM11 9V14.2L9.1 12.3 7.7 13.7 12 18 16.3 13.7 14.9 12.3 13 14.2V9Z',
);
export const Download = createIcon(
  'M11 2H13V12.2L16.3 8.9 17.7 10.3 12 16 6.3 10.3 7.7 8.9 11 12.2ZM2 14H4V20H20V14H22V22H2Z',
);
export const CopyFilled = createIcon('M8 2H22V16H8ZM2 6H5V19H18V22H2Z');
