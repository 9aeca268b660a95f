import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

export const ic_edit_settings = createLineIcon(
  24,
  24,
  'M17.3 2.2A1.5 1.5 0 0 1 19.4 2.2L21.8 4.6A1.5 1.5 0 0 1 21.8 6.7L7.5 21L1.5 22.5L3 16.5ZM14.5 5L19 9.5M3 16.5L7.5 21',
  { color: '#ABC0F0', isFixed: true },
);
