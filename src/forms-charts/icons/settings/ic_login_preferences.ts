import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

export const ic_login_preferences = createLineIcon(
  24,
  24,
  'M11.5 16.5H3A2 2 0 0 1 1 14.5V7.5A2 2 0 0 1 3 5.5H21A2 2 0 0 1 23 7.5V10.5M5.5 11A0.5 0.5 0 1 0 6.5 11A0.5 0.5 0 1 0 5.5 11ZM10 11A0.5 0.5 0 1 0 11 11A0.5 0.5 0 1 0 10 11ZM14.5 11A0.5 0.5 0 1 0 15.5 11A0.5 0.5 0 1 0 14.5 11ZM14 18A4.5 4.5 0 1 0 23 18A4.5 4.5 0 1 0 14 18ZM16.4 18.2L17.9 19.7L20.6 16.6',
  { color: '#ABC0F0', isFixed: true },
);
