import { createLineIcon } from '@/forms-charts/icons/createLineIcon';
import { legacyColors } from '@/ui/theme/legacyColors';

export const ic_alert = createLineIcon(
  24,
  23,
  'M10.7 2.2A1.5 1.5 0 0 1 13.3 2.2L22.8 19.2A1.5 1.5 0 0 1 21.5 21.5H2.5A1.5 1.5 0 0 1 1.2 19.2ZM12 8.5V14.5M11.75 17.5A0.25 0.25 0 1 0 12.25 17.5A0.25 0.25 0 1 0 11.75 17.5Z',
  { color: legacyColors.FROLY, isScaled: true },
);
