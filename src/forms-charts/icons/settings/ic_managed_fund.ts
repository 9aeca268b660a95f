import { createLineIcon } from '@/forms-charts/icons/createLineIcon';
import { legacyColors } from '@/ui/theme/legacyColors';

export const ic_managed_fund = createLineIcon(
  18,
  22,
  'M6 5.5L4.2 1.4L6.8 2L9 1L11.2 2L13.8 1.4L12 5.5M5 5.5H13M6 5.5C2.8 8.2 1 12 1 16A5 5 0 0 0 6 21H12A5 5 0 0 0 17 16C17 12 15.2 8.2 12 5.5M11.09 12.18C10.99 11.22 10.14 10.75 9 10.75S6.91 11.22 6.91 12.18S7.86 13.41 9 13.6S11.09 14.07 11.09 15.02S10.14 16.45 9 16.45S7 15.97 6.91 15.02M9 9.61V17.59',
  { color: legacyColors.BLUE_LIGHT },
);
