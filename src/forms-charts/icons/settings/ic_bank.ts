import { createLineIcon } from '@/forms-charts/icons/createLineIcon';
import { legacyColors } from '@/ui/theme/legacyColors';

export const ic_bank = createLineIcon(
  22,
  23,
  'M1 8.5L11 1.5L21 8.5ZM4.5 8.5V18.5M11 8.5V18.5M17.5 8.5V18.5M2.5 18.5H19.5M1 21.5H21',
  { color: legacyColors.BLUE_LIGHT },
);
