import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

export const ic_account_statements = createLineIcon(
  22,
  24,
  'M14 1H4A2 2 0 0 0 2 3V21A2 2 0 0 0 4 23H18A2 2 0 0 0 20 21V7ZM14 1V5A2 2 0 0 0 16 7H20M11.09 8.57C10.99 7.62 10.14 7.15 9 7.15S6.91 7.62 6.91 8.57S7.86 9.81 9 10S11.09 10.47 11.09 11.43S10.14 12.85 9 12.85S7 12.38 6.91 11.43M9 6.01V13.99M6 17H16M6 20H13',
  { color: '#ABC0F0', isFixed: true },
);
