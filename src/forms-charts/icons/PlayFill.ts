import { createIcon } from './createIcon';

export const PlayFill = createIcon(
  'M6 4.3A1 1 0 0 1 7.5 3.4L20.5 11.1A1 1 0 0 1 20.5 12.9L7.5 20.6A1 1 0 0 1 6 19.7Z',
);
