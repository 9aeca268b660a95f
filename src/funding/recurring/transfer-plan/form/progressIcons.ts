import { createIcon } from '@/forms-charts/icons/createIcon';

const DISC = 'M12 4a8 8 0 1 0 0 16a8 8 0 1 0 0-16Z';

export const ProgressIndicatorCompleted = createIcon(DISC);
export const ProgressIndicatorIncomplete = createIcon(`${DISC}M12 7a5 5 0 0 1 0 10Z`);
