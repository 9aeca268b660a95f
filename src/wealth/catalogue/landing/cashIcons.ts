import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

const gold = { color: '#CAA060', thickness: 1.5, isScaled: true };

/** A dollar sign 12 high around a point. */
const dollar = (x: number, y: number) =>
  `M${x + 2.5} ${y - 4}h-3.5a2 2 0 0 0 0 4h2a2 2 0 0 1 0 4h-3.5M${x} ${y - 6}v2m0 8v2`;

/** A pile of flat bars that stands on the icon's floor. */
const pile = (x: number, count: number) =>
  Array.from({ length: count }, (_, bar) => `M${x} ${40 - bar * 5.4}v-5.4h18v5.4z`).join('');

export const ic_free_quick_withdrawal = createLineIcon(
  44,
  42,
  `M21.1 31.4A15 15 0 1 1 32 19M17 8v9l-6 4M21 30a11 11 0 1 0 22 0a11 11 0 1 0-22 0${dollar(32, 30)}`,
  gold,
);

/** @public */
export const ic_same_day_transfer = createLineIcon(44, 42, pile(2, 7) + pile(24, 3), {
  ...gold,
  color: '#D19F54',
  thickness: 1.667,
});

export const ic_stable_returns = createLineIcon(
  42,
  42,
  `M16 10l-3-8h16l-3 8M15 10h12v3H15zM16 13C9 18 5 25 5 31c0 6 4 9 10 9h12c6 0 10-3 10-9 0-6-4-13-11-18${dollar(21, 27)}`,
  gold,
);
