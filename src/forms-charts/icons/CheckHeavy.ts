import { createIcon } from './createIcon';

export const CheckHeavy = createIcon(
  'M2.439 13.561L7.939 19.061A1.5 1.5 0 0 0 10.083 19.038L21.583 7.038A1.5 1.5 0 0 0 19.417 4.962L8.977 15.856L4.561 11.439A1.5 1.5 0 0 0 2.439 13.561Z',
);
