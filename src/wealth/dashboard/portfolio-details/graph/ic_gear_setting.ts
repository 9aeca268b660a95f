/*
 * Builds the gear icon at size 16 in colour B07.
 */
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/gear';

export const ic_gear_setting = createIcon(regular, { ...phosphor, size: 16, color: 'B07' });
