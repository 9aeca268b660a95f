import { createIcon } from './createIcon';

export const Information = createIcon(
  'M0 12A12 12 0 0 1 12 0A12 12 0 0 1 24 12A12 12 0 0 1 12 24A12 12 0 0 1 0 12ZM2 12A10 10 0 0 1 12 2A10 10 0 0 1 22 12A10 10 0 0 1 12 22A10 10 0 0 1 2 12ZM11 7.5V5.5H13V7.5H11ZM11 18.5V10H13V18.5H11Z',
);
