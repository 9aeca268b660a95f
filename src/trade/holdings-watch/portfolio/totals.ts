import { getStockId } from '@/constants/security';
import type { ExchangeEnum } from '@/constants/trade';
import { type Amount, type FxRates, sumInCurrency } from '@/store/trade-account/fxRates';
import type { Dividend, RealizedPnl } from '@/store/trade-account/slice';

interface Total {
  value: number;
  currency: string;
}

export interface StockDividends {
  /** In the currency of the first payment */
  value: number;
  dividendsList: Dividend[];
}

export interface ExchangeDividends extends Total {
  dividendsByStockId: Record<string, StockDividends>;
}

export type ByExchange<Entry> = Partial<Record<ExchangeEnum, Entry>>;

type Group<Item> = [Item, ...Item[]];

/** The groups stand in the order in which they first appear. */
function groupBy<Item, Key>(items: readonly Item[], keyOf: (item: Item) => Key) {
  const groups = new Map<Key, Group<Item>>();
  for (const item of items) {
    const group = groups.get(keyOf(item));
    if (group) group.push(item);
    else groups.set(keyOf(item), [item]);
  }
  return [...groups];
}

/** A market's total is in the currency of its last record. */
function summarise<Item extends Amount & { exchange: ExchangeEnum }, Details>(
  records: readonly Item[],
  reportingCurrency: string,
  rates: FxRates,
  detailsOf: (records: Item[]) => Details,
) {
  const markets = groupBy(records, ({ exchange }) => exchange).map(([exchange, group]) => {
    const { currency } = group.at(-1) ?? group[0];
    const value = sumInCurrency(group, currency, rates);
    return [exchange, { value, currency, ...detailsOf(group) }] as const;
  });
  const byExchange: ByExchange<Total & Details> = Object.fromEntries(markets);
  return {
    byExchange,
    total: sumInCurrency(records, reportingCurrency, rates),
    orderedExchange: [...markets]
      .sort(([, one], [, other]) => other.value - one.value)
      .map(([exchange]) => exchange),
  };
}

export function summarisePnl(allPnlData: RealizedPnl[], currency: string, rates: FxRates) {
  const profits = allPnlData.map((record) => ({ ...record, value: record.profit }));
  const { byExchange, total, orderedExchange } = summarise(profits, currency, rates, () => ({}));
  const exchangeWisePnl: ByExchange<Total> = byExchange;
  return { exchangeWisePnl, totalRealizedPnl: total, allPnlData, orderedExchange };
}

export function summariseDividends(allDividends: Dividend[], currency: string, rates: FxRates) {
  const byStock = (dividends: Dividend[]) => ({
    dividendsByStockId: Object.fromEntries(
      groupBy(dividends, ({ ticker, exchange }) => getStockId(ticker, exchange)).map(
        ([stockId, dividendsList]) => [
          stockId,
          { value: sumInCurrency(dividendsList, dividendsList[0].currency, rates), dividendsList },
        ],
      ),
    ),
  });
  const { byExchange, total, orderedExchange } = summarise(allDividends, currency, rates, byStock);
  const exchangeWiseDividends: ByExchange<ExchangeDividends> = byExchange;
  return { exchangeWiseDividends, totalDividends: total, allDividends, orderedExchange };
}
