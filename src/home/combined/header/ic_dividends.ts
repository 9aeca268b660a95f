import { createIcon } from '@/forms-charts/icons/createIcon';
import * as coins from '@/forms-charts/icons/phosphor/coins';

/** Stands on the home's picture, which is dark in both themes. */
export const ic_dividends = createIcon(coins.regular, {
  box: 256,
  size: 16,
  color: 'etcWhiteFixed',
});
