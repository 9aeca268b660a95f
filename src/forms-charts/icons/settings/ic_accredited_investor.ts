import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

export const ic_acc_investor = createLineIcon(
  24,
  20,
  'M5.5 1H18.5L23 7L12 19L1 7ZM1 7H23M5.5 1L8 7L12 1L16 7L18.5 1M8 7L12 19L16 7',
  { color: '#ABC0F0', isFixed: true },
);
