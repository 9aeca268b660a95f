import { createIcon } from './createIcon';

export const WarningCircleFilled = createIcon(
  'M12 0A12 12 0 1 1 12 24A12 12 0 1 1 12 0ZM11 5.5H13V14H11ZM11 16.5H13V18.5H11Z',
);
