import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { fill } from '@/forms-charts/icons/phosphor/gift';

export const ic_gift_filled = createIcon(fill, { ...phosphor, size: 11, color: 'GR02' });
