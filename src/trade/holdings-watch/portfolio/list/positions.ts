import { getStockId } from '@/constants/security';
import { AllFilterEnum, ExchangeEnum } from '@/constants/trade';
import type { FxRates } from '@/store/trade-account/fxRates';
import type { Holding } from '@/store/trade-account/slice';

export type Market = ExchangeEnum | AllFilterEnum;

export interface ExchangeFilter {
  label: string;
  value: ExchangeEnum;
}

/** What is held of one security: its shares, options on it, or both. */
export interface Position {
  stockId: string;
  exchange: ExchangeEnum;
  holding?: Holding;
  options?: Holding[];
}

/** The largest first, by their value when they were loaded: rows don't change places with each tick. */
export function getPositions(
  holdings: readonly Holding[],
  options: readonly Holding[],
  currency: string,
  rates: FxRates,
): Position[] {
  const positions = new Map<string, Position & { size: number }>();
  const addTo = (ticker: string, record: Holding) => {
    const stockId = getStockId(ticker, record.country);
    const position = positions.get(stockId) ?? { stockId, exchange: record.country, size: 0 };
    position.size += Math.abs(record.currentVal) * (rates[record.currency]?.[currency] ?? 1);
    positions.set(stockId, position);
    return position;
  };
  for (const holding of holdings) addTo(holding.ticker, holding).holding = holding;
  for (const option of options) {
    if (!option.optionSecurityMeta) continue;
    const position = addTo(option.optionSecurityMeta.underlyingTicker, option);
    position.options = [...(position.options ?? []), option];
  }
  return [...positions.values()].sort((one, other) => other.size - one.size);
}

/** The markets in which something is held. */
export const getExchanges = (positions: readonly Position[]) =>
  Object.values(ExchangeEnum).filter((code) => positions.some(({ exchange }) => exchange === code));

/** A market that is no longer offered gives way to all of them. */
export const getDefaultExchangeFilter = (
  filters: readonly ExchangeFilter[],
  stored: string | undefined,
): Market => filters.find(({ value }) => value === stored)?.value ?? AllFilterEnum.ALL;
