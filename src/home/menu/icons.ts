import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as bookOpen from '@/forms-charts/icons/phosphor/book-open';
import * as dollar from '@/forms-charts/icons/phosphor/currency-circle-dollar';
import * as files from '@/forms-charts/icons/phosphor/files';
import * as shield from '@/forms-charts/icons/phosphor/shield';

const color = 'B02';
const large = { ...phosphor, color } as const;

/** Cut out of the shield. */
const DOLLAR_SIGN =
  'M140,176h-4v8a8,8,0,0,1-16,0v-8H104a8,8,0,0,1,0-16h36a12,12,0,0,0,0-24H116a28,28,0,0,1,0-56h4V72a8,8,0,0,1,16,0v8h16a8,8,0,0,1,0,16H116a12,12,0,0,0,0,24h24a28,28,0,0,1,0,56Z';

export const ic_assesment = createIcon(files.fill, large);
export const ic_manage_funds = createIcon(dollar.fill, large);
export const ic_money_shield = createIcon(shield.fill + DOLLAR_SIGN, large);
export const ic_open_book = createIcon(bookOpen.fill, large);

export const ic_file_folder = createIcon(
  'M7 2H18A1 1 0 0 1 19 3V8.5H11.6L9.6 6.5H6V3A1 1 0 0 1 7 2ZM3 8H9L11 10H21A1 1 0 0 1 22 11V20A1.5 1.5 0 0 1 20.5 21.5H3.5A1.5 1.5 0 0 1 2 20V9A1 1 0 0 1 3 8Z',
  { color },
);

export const ic_people_share = createIcon(
  'M9 3A4 4 0 1 1 9 11A4 4 0 1 1 9 3ZM9 12.5C12 12.5 14 13.4 15 14.6C13 16.5 12.2 18 12.5 20.5H2.5A1 1 0 0 1 1.5 19.5C1.5 15.5 4.5 12.5 9 12.5ZM15 16.7A1.8 1.8 0 1 1 15 20.3A1.8 1.8 0 1 1 15 16.7ZM20.5 13.4A1.8 1.8 0 1 1 20.5 17A1.8 1.8 0 1 1 20.5 13.4ZM20.5 19.7A1.8 1.8 0 1 1 20.5 23.3A1.8 1.8 0 1 1 20.5 19.7ZM16.75 17.91L19.17 16.47L18.75 15.79L16.33 17.23ZM16.39 19.71L18.73 20.99L19.11 20.29L16.77 19.01Z',
  { color },
);

export const ic_promotion = createIcon(
  'M6 5.5L17 2.2A1 1 0 0 1 18.2 2.9L18.9 5.5ZM18 18.5L7 21.8A1 1 0 0 1 5.8 21.1L5.1 18.5ZM3 7H21A1 1 0 0 1 22 8V10A2 2 0 0 0 22 14V16A1 1 0 0 1 21 17H3A1 1 0 0 1 2 16V14A2 2 0 0 0 2 10V8A1 1 0 0 1 3 7ZM9.6 8.9A1.2 1.2 0 1 0 9.6 11.3A1.2 1.2 0 1 0 9.6 8.9ZM14.4 12.7A1.2 1.2 0 1 0 14.4 15.1A1.2 1.2 0 1 0 14.4 12.7ZM14.1 8.8L15 9.5L9.9 15.2L9 14.5Z',
  { color },
);
