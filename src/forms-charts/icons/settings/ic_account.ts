import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

export const ic_profile = createLineIcon(
  24,
  24,
  'M1 12A11 11 0 1 0 23 12A11 11 0 1 0 1 12ZM8.2 9.3A3.8 3.8 0 1 0 15.8 9.3A3.8 3.8 0 1 0 8.2 9.3ZM4.8 20.3A7.6 7.6 0 0 1 19.2 20.3',
  { color: '#ABC0F0', isFixed: true },
);
