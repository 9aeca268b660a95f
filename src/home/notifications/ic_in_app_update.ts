import { createIcon } from '@/forms-charts/icons/createIcon';

/** Two arrows that chase each other around a third one, which points up. */
export const ic_in_app_update = createIcon(
  'M2.4 8.6A5.7 5.7 0 0 0 12.2 11.8L13.4 13V9.4H9.8L11.1 10.7A4.2 4.2 0 0 1 3.9 8.6ZM13.6 7.4A5.7 5.7 0 0 0 3.8 4.2L2.6 3V6.6H6.2L4.9 5.3A4.2 4.2 0 0 1 12.1 7.4ZM8 5.4L10.2 7.8H8.7V10.4H7.3V7.8H5.8Z',
  { box: 16, color: 'B07' },
);
