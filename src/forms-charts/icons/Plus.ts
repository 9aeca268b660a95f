import { createIcon } from './createIcon';

export const Plus = createIcon(
  'M13 11V3A1 1 0 0 0 12 2A1 1 0 0 0 11 3V11H3A1 1 0 0 0 2 12A1 1 0 0 0 3 13H11V21A1 1 0 0 0 12 22A1 1 0 0 0 13 21V13H21A1 1 0 0 0 22 12A1 1 0 0 0 21 11H13Z',
);
