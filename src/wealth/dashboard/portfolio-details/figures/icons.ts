/*
 * Creates the two icons for the figures, each spreading the shared phosphor settings first so that
 * its own size and colour win.
 */
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as clock } from '@/forms-charts/icons/phosphor/clock-counter-clockwise';
import { fill as shield } from '@/forms-charts/icons/phosphor/shield-check';

export const ic_last_timer = createIcon(clock, { ...phosphor, size: 14, color: 'B04' });
export const ic_shield_check = createIcon(shield, { ...phosphor, size: 12, color: 'B02' });
