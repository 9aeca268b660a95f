import Big from 'big.js';

/** Equal parts with two decimals that add up to the total: the last one takes what is left. */
export function divideNumberInEqualParts(
  total: number | undefined,
  count: number | undefined,
): number[] {
  if (!total || !count) return [];
  const share = new Big(total).div(count).round(2);
  const last = new Big(total).minus(share.times(count - 1));
  return [...Array<number>(count - 1).fill(share.toNumber()), last.toNumber()];
}

interface Allocated {
  symbol: string;
  allocation: number | string;
}

/** The new choice of funds with the allocations that the customer has set; what is new starts at 0. */
export const getEtfPayload = <Etf extends Allocated>(
  held: readonly Allocated[] | undefined,
  chosen: readonly Etf[] | undefined,
): Etf[] | undefined =>
  chosen?.map((etf) => ({
    ...etf,
    allocation: held?.find(({ symbol }) => symbol === etf.symbol)?.allocation ?? 0,
  }));
