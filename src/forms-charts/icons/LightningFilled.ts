import { createIcon, phosphor } from './createIcon';
import { fill } from './phosphor/lightning';

export const LightningFilled = createIcon(fill, phosphor);
