import type { Share } from '@/store/portfolio/records';
import { divideNumberInEqualParts, getEtfPayload } from '@/utils/allocations';
import { sum, toDecimal } from '@/utils/decimal';
import type { SelectedEtf } from '@/wealth/catalogue/store/records';
import { MOST_ETFS } from '@/wealth/create/custom/selection';
import { pushZerosAllocationEtfsToEnd } from '@/wealth/information/popup/shared/pushZerosAllocationEtfsToEnd';

type Etf = Omit<SelectedEtf, 'allocation'>;
type Allocated = Pick<SelectedEtf, 'symbol' | 'allocation'>;

/** In a cart an ETF goes by its symbol, and shows its full name. */
export const toCartEtf = (etf: Etf, allocation: number): SelectedEtf => ({
  ...etf,
  displayName: etf.displayName ?? etf.name,
  name: etf.symbol,
  allocation,
});

export function splitEvenly(etfs: readonly Etf[]): SelectedEtf[] {
  const parts = divideNumberInEqualParts(100, etfs.length);
  return etfs.map((etf, index) => toCartEtf(etf, parts[index] ?? 0));
}

/**
 * The cart for these symbols, each from its first entry in `source`. They get equal shares, unless the customer has
 * set their own: those are `kept`, and what is new waits at the end for its share.
 */
export function buildCart(symbols: string[], source: readonly Etf[], kept?: readonly Allocated[]) {
  const etfs = splitEvenly(
    symbols.flatMap((symbol) => source.find((etf) => etf.symbol === symbol) ?? []),
  );
  return pushZerosAllocationEtfsToEnd(kept ? (getEtfPayload(kept, etfs) ?? []) : etfs);
}

/** As the server takes a composition. A typed text counts as its number, one that is none as 0. */
export const toShares = (etfs: readonly Allocated[]): Share[] =>
  etfs.map(({ symbol, allocation }) => ({ value: toDecimal(allocation)?.toNumber() ?? 0, symbol }));

export const isSameComposition = (one: readonly Share[], other: readonly Share[]) =>
  one.length === other.length &&
  one.every(({ symbol, value }) => other.find((share) => share.symbol === symbol)?.value === value);

/** The key of the text for the first rule that the cart breaks. */
export function findBrokenRule(etfs: readonly Allocated[]) {
  const values = toShares(etfs).map(({ value }) => value);
  if (values.length > MOST_ETFS) return 'add_investments_popup_text';
  if (!sum(values).eq(100)) return 'portfolio_allocation_text';
  return values.includes(0) ? 'etfs_have_zero_allocation_text' : undefined;
}
