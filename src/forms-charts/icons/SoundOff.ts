import { createIcon } from './createIcon';

export const SoundOff = createIcon(
  'M2 9A1 1 0 0 1 3 8H7L12.4 3.7A1 1 0 0 1 14 4.5V19.5A1 1 0 0 1 12.4 20.3L7 16H3A1 1 0 0 1 2 15ZM15.8 9.7L17.2 8.3L19.5 10.6L21.8 8.3L23.2 9.7L20.9 12L23.2 14.3L21.8 15.7L19.5 13.4L17.2 15.7L15.8 14.3L18.1 12Z',
);
