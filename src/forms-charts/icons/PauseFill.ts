import { createIcon } from './createIcon';

export const PauseFill = createIcon(
  'M5 5A1 1 0 0 1 6 4H9A1 1 0 0 1 10 5V19A1 1 0 0 1 9 20H6A1 1 0 0 1 5 19ZM14 5A1 1 0 0 1 15 4H18A1 1 0 0 1 19 5V19A1 1 0 0 1 18 20H15A1 1 0 0 1 14 19Z',
);
