import { createIcon } from './createIcon';

export const MinusHeavy = createIcon('M2.376 10.488H21.624V13.512H2.376Z');
