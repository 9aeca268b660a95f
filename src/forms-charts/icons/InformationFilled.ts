import { createIcon } from './createIcon';

export const InformationFilled = createIcon(
  'M12 0A12 12 0 1 1 12 24A12 12 0 1 1 12 0ZM11 5.5H13V7.5H11ZM11 10H13V18.5H11Z',
);
