import { createIcon } from '@/forms-charts/icons/createIcon';
import * as lightbulb from '@/forms-charts/icons/phosphor/lightbulb';

export const ic_light_bulb = createIcon(lightbulb.regular, { box: 256, size: 16, color: 'B07' });
