/*
 * Turns a price and a last close into a change, its percentage, type and sign: 110 after 100 gives
 * 10, 10 %, 'positive' and '+'.
 */
import { sum } from '@/utils/decimal';

export type ChangeType = 'neutral' | 'positive' | 'negative';

const SIGNS = { neutral: '', positive: '+', negative: '-' } as const;
export type ChangeSign = (typeof SIGNS)[ChangeType];

export function calculateTickerChangeType(change: number): ChangeType {
  if (change === 0) return 'neutral';
  return change > 0 ? 'positive' : 'negative';
}

export const calculateTickerChangeSign = (changeType: ChangeType): ChangeSign => SIGNS[changeType];

/** Signed and unrounded. */
export function calculateTickerChangeData(price: number, lastClosingPrice?: number | null) {
  // Decimal, so that 0.3 less 0.1 is 0.2 and not 0.19999999999999998. Without a last close the
  // whole price is the change.
  const change = sum([price, -(lastClosingPrice ?? 0)]).toNumber();
  const changeType = calculateTickerChangeType(change);
  return {
    change,
    changePercent: lastClosingPrice ? (change / lastClosingPrice) * 100 : 0,
    changeType,
    changeSign: calculateTickerChangeSign(changeType),
  };
}
