import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

const draw = (lines: string) =>
  createLineIcon(24, 24, lines, { color: '#263159', thickness: 1.5, isScaled: true });

export const PriceTag = draw(
  'M8 4h14v16H8l-6.5-8zM6 12h.1M17.5 8.5l-6 7M12 8.4a.8.8 0 1 0 .1 0M17 14a.8.8 0 1 0 .1 0',
);
export const PersonAtDesk = draw(
  'M12 2a3.5 3.5 0 1 0 .1 0M6 16a6 4.5 0 0 1 12 0M2 16h20M4 16v6M20 16v6',
);
export const Report = draw('M2 3h20v18H2zM6 16l4-4 3 2 5-6M14.5 8H18v3.5');
