import { createLineIcon } from './createLineIcon';

export const ic_edit = createLineIcon(
  18,
  18,
  'M8.5 1.5A8 8 0 1 0 16.5 9.5M14.5 1L17 3.5L9.5 11L6.8 11.2L7 8.5ZM12.5 3L15 5.5',
  { color: '#3F74DE', isFixed: true },
);
