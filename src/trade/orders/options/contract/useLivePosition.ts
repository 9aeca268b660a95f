import { useLiveHoldingData } from '@/store/prices/useLivePortfolioData';

import type { DerivativeHolding } from './position';

/** Prices are those of one share, so the position counts in shares. */
export function useLivePosition(option: DerivativeHolding) {
  const multiplier = Number(option.optionSecurityMeta.multiplier);
  return useLiveHoldingData(
    option.ticker,
    option.country,
    option.currentPrice,
    option.lastClosingPrice,
    option.units * multiplier,
    option.unitsTillYesterday * multiplier,
    option.cost,
  );
}
