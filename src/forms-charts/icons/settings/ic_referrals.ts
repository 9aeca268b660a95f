import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

export const ic_referrals = createLineIcon(
  22,
  22,
  'M2.5 9.5V20A1 1 0 0 0 3.5 21H18.5A1 1 0 0 0 19.5 20V9.5M1 5.5H21V9.5H1ZM11 5.5C8.2 5.5 5.4 4.3 6.2 2.2C7.1 .2 10.4 1.4 11 5.5C11.6 1.4 14.9 .2 15.8 2.2C16.6 4.3 13.8 5.5 11 5.5ZM6.1 13.4A1.5 1.5 0 1 0 9.1 13.4A1.5 1.5 0 1 0 6.1 13.4ZM12.9 13.4A1.5 1.5 0 1 0 15.9 13.4A1.5 1.5 0 1 0 12.9 13.4ZM4.8 18.8A2.8 2.8 0 0 1 10.4 18.8M11.6 18.8A2.8 2.8 0 0 1 17.2 18.8',
  { color: '#738AB7' },
);
