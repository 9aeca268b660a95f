/*
 * Makes the rebalancing card's icon from Phosphor's clockwise arrows, at size 40.
 */
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as arrows } from '@/forms-charts/icons/phosphor/arrows-clockwise';

export const ic_auto_rebalance = createIcon(arrows, { ...phosphor, size: 40, color: 'B07' });
