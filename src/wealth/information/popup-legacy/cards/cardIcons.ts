/*
 * Defines the line icons of the older cards as SVG paths that share one look.
 */
import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

/**
 * Shared by the icons below, so a change here restyles them together. Each path stays within the
 * two numbers before it: upward runs from 1 to 13 across and 1 to 7 down, within 14 by 8.
 */
const look = { color: '#ABC0F0', thickness: 1.5, isScaled: true };

export const ic_info_speech_bubble = createLineIcon(
  32,
  33,
  'M7 4h18a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H11l-8 6V8a4 4 0 0 1 4-4zM16 13.5v6M16 9v.5',
  look,
);

export const ic_banknote_motion = createLineIcon(
  24,
  24,
  'M1 8h4M2 12h3M3 16h2M10 6h11a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H10a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2zM13 12a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0',
  look,
);

export const ic_check_square = createLineIcon(
  24,
  24,
  'M6 3h12a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3zM8 12l3 3 5-6',
  look,
);

export const ic_padlock = createLineIcon(
  24,
  24,
  'M6 10h12a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2zM8 10V7a4 4 0 0 1 8 0v3M12 14v3',
  look,
);

export const ic_bank = createLineIcon(24, 24, 'M3 9l9-6 9 6zM6 12v6M12 12v6M18 12v6M3 21h18', look);

export const upward = createLineIcon(14, 8, 'M1 7l6-6 6 6', look);
