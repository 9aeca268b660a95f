import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

export const ic_language = createLineIcon(
  24,
  24,
  'M1.5 5H13M7.2 2V5M10.7 5C9.6 9.6 6.4 13 2.2 14.8M3.9 5C5 8.9 7.6 11.9 11 13.6M12 22.5L17.25 10.5L22.5 22.5M13.9 18.2H20.6',
  { color: '#ABC0F0', isFixed: true },
);
