import { createIcon } from './createIcon';

export const SoundOn = createIcon(
  'M2 9A1 1 0 0 1 3 8H7L12.4 3.7A1 1 0 0 1 14 4.5V19.5A1 1 0 0 1 12.4 20.3L7 16H3A1 1 0 0 1 2 15ZM16 10A1 1 0 0 1 18 10V14A1 1 0 0 1 16 14ZM20 7A1 1 0 0 1 22 7V17A1 1 0 0 1 20 17Z',
);
