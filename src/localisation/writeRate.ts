import { NO_OF_DECIMAL } from '@/constants/money';

import { truncateExactDecimals } from './amounts';

/** "1 USD = 1.3456 SGD", cut: every page that names a rate has the same digits. */
export const writeRate = (rate: number | string, from: string, to: string) =>
  `1 ${from} = ${truncateExactDecimals(rate, NO_OF_DECIMAL.FX_RATE)} ${to}`;
