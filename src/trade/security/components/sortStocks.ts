import { getStockId, type SecurityRecord } from '@/constants/security';
import { SortOrderEnum } from '@/constants/trade';
import { calculateTickerChangeData } from '@/store/prices/tickerChange';
import { type Numeric, toDecimal } from '@/utils/decimal';

export interface SortableStock extends SecurityRecord {
  lastClosingPrice?: Numeric;
  currPrice?: Numeric;
  currentPrice?: Numeric;
}

export type SortedStock<Stock> = Stock & { priceChangePercent: number | null };

export interface SortOptions {
  order?: SortOrderEnum;
  sortKey?: string;
  /** Rising ones only, or falling ones only, as the order says. */
  shouldFilter?: boolean;
  /** Keeps securities without a last close; they come last. */
  keepStocksWithNullPrice?: boolean;
}

type Prices = Partial<Record<string, number>>;

function changeOf(stock: SortableStock, prices: Prices, lastCloses: Prices): number | null {
  const lastClose = lastCloses[getStockId(stock)] || toDecimal(stock.lastClosingPrice)?.toNumber();
  if (!lastClose) return null;
  const price = prices[getStockId(stock)] ?? toDecimal(stock.currPrice ?? stock.currentPrice);
  // A security without a price hasn't fallen to zero.
  if (price === undefined) return null;
  return calculateTickerChangeData(Number(price), lastClose).changePercent;
}

/** Securities by how far they moved today, at the given prices and last closes, else at their own. */
export function sortStocks<Stock extends SortableStock>(
  stocks: readonly Stock[],
  prices: Prices,
  lastCloses: Prices,
  {
    order = SortOrderEnum.DESC,
    sortKey = 'priceChangePercent',
    shouldFilter = false,
    keepStocksWithNullPrice = false,
  }: SortOptions = {},
): SortedStock<Stock>[] {
  const direction = { ASC: 1, DESC: -1, None: 0 }[order];
  const valueOf = (stock: SortedStock<Stock>) =>
    Reflect.get(stock, sortKey) as number | null | undefined;
  return stocks
    .map((stock) => ({ ...stock, priceChangePercent: changeOf(stock, prices, lastCloses) }))
    .filter((stock) => keepStocksWithNullPrice || stock.priceChangePercent !== null)
    .toSorted((one, other) => {
      const [a, b] = [valueOf(one) ?? undefined, valueOf(other) ?? undefined];
      if (a === undefined || b === undefined)
        return Number(a === undefined) - Number(b === undefined);
      return direction * (a - b);
    })
    .filter(
      ({ priceChangePercent }) =>
        !shouldFilter || direction === 0 || direction * (priceChangePercent ?? 0) < 0,
    );
}
