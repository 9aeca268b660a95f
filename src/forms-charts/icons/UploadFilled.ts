import { createIcon } from './createIcon';

export const UploadFilled = createIcon(
  'M11.293 2.293A1 1 0 0 1 12.707 2.293L17.707 7.293A1 1 0 0 1 17 9H13.5V15A1.5 1.5 0 0 1 10.5 15V9H7A1 1 0 0 1 6.293 7.293ZM2 14.5A1.5 1.5 0 0 1 5 14.5V19H19V14.5A1.5 1.5 0 0 1 22 14.5V20A2 2 0 0 1 20 22H4A2 2 0 0 1 2 20Z',
);
