import { roundOff } from '@/localisation/amounts';
import { calculateTickerChangeType, type ChangeType } from '@/store/prices/tickerChange';

/** Which way a figure went, judged as it is shown: less than half a cent is no change, and neither is no figure. */
export const getChangeType = (value: number | string | null | undefined): ChangeType =>
  calculateTickerChangeType(roundOff(value, 2) ?? 0);
