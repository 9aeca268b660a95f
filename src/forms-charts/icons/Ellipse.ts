import { createIcon } from './createIcon';

export const Ellipse = createIcon('M3 0A3 3 0 1 1 3 6A3 3 0 1 1 3 0Z', { box: 6 });
