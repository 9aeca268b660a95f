import { NO_OF_DECIMAL } from '@/constants/money';
import { truncateExactDecimals } from '@/localisation/amounts';

/** "1 USD = 1.3456 SGD" */
export const writeRate = (rate: number | string, from: string, to: string) =>
  `1 ${from} = ${truncateExactDecimals(rate, NO_OF_DECIMAL.FX_RATE)} ${to}`;
