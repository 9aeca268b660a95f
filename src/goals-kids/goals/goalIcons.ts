/*
 * Draws four icons, each from a size and one SVG path, with a shared colour and line thickness, so
 * a change to look alters them all. The path coordinates are laid out for the size beside them, so
 * both must change together.
 */
import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

const look = { color: '#000', thickness: 1.02128 };

export const ic_add_investment = createLineIcon(
  22,
  22,
  'M20.5 11a7 7 0 1 1-14 0 7 7 0 0 1 14 0ZM13.5 8v6M10.5 11h6M6 4.3a8.4 8.4 0 0 0 0 13.4',
  look,
);
export const ic_delete = createLineIcon(
  22,
  22,
  'M3.5 5.5h15M8 5.5V3.2h6v2.3M5.3 5.5l.9 13.3h9.6l.9-13.3M9.2 9v6.3M12.8 9v6.3',
  look,
);
export const ic_link_investment = createLineIcon(
  23,
  23,
  'M9.6 12.5a4.6 4.6 0 0 0 6.9.5l2.8-2.8a4.6 4.6 0 0 0-6.5-6.5l-1.6 1.6M13.4 10.5a4.6 4.6 0 0 0-6.9-.5l-2.8 2.8a4.6 4.6 0 0 0 6.5 6.5l1.6-1.6',
  look,
);
export const ic_modify = createLineIcon(
  24,
  24,
  'M16.5 3.8l3.2 3.2L8.5 18.2l-4 .8.8-4L16.5 3.8ZM14.2 6.1l3.2 3.2M13 20.5h7',
  look,
);
