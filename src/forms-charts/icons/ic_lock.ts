import { createIcon, phosphor } from './createIcon';
import { regular } from './phosphor/lock';

export const ic_lock = createIcon(regular, { ...phosphor, color: 'B01' });
