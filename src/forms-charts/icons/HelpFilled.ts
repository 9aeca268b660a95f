import { createIcon } from './createIcon';

export const HelpFilled = createIcon(
  'M12 0A12 12 0 1 1 12 24A12 12 0 1 1 12 0ZM8 9A4 4 0 1 1 13 12.873V14.5H11V11H12A2 2 0 1 0 10 9ZM11 16.5H13V18.5H11Z',
);
