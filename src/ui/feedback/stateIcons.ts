import { Check } from '@/forms-charts/icons/Check';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/info';

const Information = createIcon(regular, phosphor);

/** The shape that goes with the colour of a message. */
export const stateIcons = {
  success: Check,
  error: Information,
  warning: Information,
  default: Information,
};
