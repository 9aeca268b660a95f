/*
 * Turns a holding into the strings and numbers that a row shows, following the live price.
 */
import { formatCurrencyAmount, renderPriceValue } from '@/localisation/amounts';
import { useLiveHoldingData } from '@/store/prices/useLivePortfolioData';
import type { Holding } from '@/store/trade-account/slice';
import { toDecimal } from '@/utils/decimal';

export interface ChangeDisplay {
  /** Today's change, in place of that since the purchase */
  showOneDayChange: boolean;
  showPercentageChange: boolean;
}

/** The figures of shares or of an option position, whose prices are those of one share. */
export function useLivePosition(holding: Holding, showOneDayChange: boolean) {
  const { ticker, country, currency, units, cost } = holding;
  // Shares have no option metadata and count once. For 2 contracts with a multiplier of 100,
  // shares is 200, and yesterday's units are scaled the same way so that the daily change compares
  // like with like.
  const multiplier = Number(holding.optionSecurityMeta?.multiplier ?? 1);
  const shares = units * multiplier;
  const live = useLiveHoldingData(
    ticker,
    country,
    holding.currentPrice,
    holding.lastClosingPrice,
    shares,
    holding.unitsTillYesterday * multiplier,
    cost,
    holding,
  );
  // Cost is for the whole position: 500 over 200 shares gives an average of 2.5. With no shares
  // the average is 0, which avoids a division by zero.
  return {
    value: formatCurrencyAmount(live.liveCurrentValue, currency),
    price: renderPriceValue(live.liveCurrentPrice, currency, country),
    averageCost: renderPriceValue(shares ? toDecimal(cost)?.div(shares) : 0, currency, country),
    change: showOneDayChange ? live.oneDayHoldingChange : live.overallHoldingChange,
    changePercentage: showOneDayChange
      ? live.onDayHoldingChangePercent
      : live.overallHoldingChangePercent,
  };
}
