import { createIcon } from './createIcon';

export const SearchHeavy = createIcon(
  'M1 10A9 9 0 0 1 10 1A9 9 0 0 1 17.34 15.21L22.56 20.44A1.5 1.5 0 0 1 22.56 22.56A1.5 1.5 0 0 1 20.44 22.56L15.21 17.34A9 9 0 0 1 1 10ZM4 10A6 6 0 0 1 10 4A6 6 0 0 1 16 10A6 6 0 0 1 10 16A6 6 0 0 1 4 10Z',
);
