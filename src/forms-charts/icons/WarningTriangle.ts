import { createIcon } from './createIcon';

export const WarningTriangle = createIcon(
  'M12.87 2.5L22.87 20A1 1 0 0 1 22 21.5H2A1 1 0 0 1 1.13 20L11.13 2.5A1 1 0 0 1 12.87 2.5ZM3.72 19.5L12 5.02L20.28 19.5H3.72ZM11 9H13V14.5H11V9ZM11 18.3V16.3H13V18.3H11Z',
);
