import { createIcon } from '@/forms-charts/icons/createIcon';
import * as handCoins from '@/forms-charts/icons/phosphor/hand-coins';

export const ic_income = createIcon(handCoins.regular, { box: 256, size: 32, color: 'B02' });
