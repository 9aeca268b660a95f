import { createIcon, phosphor } from './createIcon';
import { regular } from './phosphor/infinity';

export const Unlimited = createIcon(regular, phosphor);
