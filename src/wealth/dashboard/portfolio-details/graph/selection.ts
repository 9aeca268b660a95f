import type { HistoricalValue, Portfolio } from '@/store/portfolio/records';
import { sum, toDecimal } from '@/utils/decimal';
import { getReturnPercentage } from '@/wealth/dashboard/shared/getReturnPercentage';

import type { GraphSeriesPoint } from './series';

/** The figures of one day of the graph. What isn't known is null. */
export interface GraphSelection {
  selectedPointValue: number | null;
  selectedInvestedAmount: number | null;
  selectedPointDate: string | null;
  selectedCapPercentage: number | null;
  selectedBufferPercentage: number | null;
  selectedGapToBufferPercentage: number | null;
  selectedBufferValue: number | null;
  selectedGapToBufferValue: number | null;
  selectedProtectionEnd: string | null;
  selectedDividendPaidOut: string | null;
  periodReturnAmount: string | null;
  periodReturnPercentage: string | null;
  periodTimeWeightedReturn: string | null;
  periodStartDate: string | null;
  /** The customer is pointing at this day; otherwise it is the period's last. */
  isPointSelected: boolean;
}

/** Of a period without a single day. */
export const NO_SELECTION: GraphSelection = {
  selectedPointValue: null,
  selectedInvestedAmount: null,
  selectedPointDate: null,
  selectedCapPercentage: null,
  selectedBufferPercentage: null,
  selectedGapToBufferPercentage: null,
  selectedBufferValue: null,
  selectedGapToBufferValue: null,
  selectedProtectionEnd: null,
  selectedDividendPaidOut: null,
  periodReturnAmount: null,
  periodReturnPercentage: null,
  periodTimeWeightedReturn: null,
  periodStartDate: null,
  isPointSelected: false,
};

const write = (value: number | undefined) => toDecimal(value)?.toFixed() ?? null;

/**
 * Nothing is invested before the first deposit and after a full withdrawal. What the record then calls
 * invested is only the loss or the gain that was taken, and no share of it means anything.
 */
const writeReturn = (nav: number, ...figures: Parameters<typeof getReturnPercentage>) =>
  nav > 0 ? write(getReturnPercentage(...figures)) : null;

interface Day {
  point: GraphSeriesPoint;
  investmentPoint?: GraphSeriesPoint;
  /** The day before the period. */
  base?: HistoricalValue;
}

/**
 * What the period began with, and what was paid in since, less what was taken out. Where money had left before, what is
 * still called invested says nothing about how much there was to earn with.
 */
function getInvested({ investmentAmount }: HistoricalValue, base: HistoricalValue | undefined) {
  if (!base?.withdrawnAmount) return investmentAmount;
  return sum([base.nav, investmentAmount]).minus(base.investmentAmount).toNumber();
}

export function selectDay(
  { point, investmentPoint, base }: Day,
  netInvestedAmount?: number,
): GraphSelection {
  const amount = sum([point.cumulativeSimpleReturn]).minus(base?.cumulativeSimpleReturn ?? 0);
  const takenOut = sum([point.withdrawnAmount]).minus(base?.withdrawnAmount ?? 0);
  const growth = point.cumulativeTimeWeightedReturn / (base?.cumulativeTimeWeightedReturn ?? 1);
  return {
    ...NO_SELECTION,
    selectedPointValue: point.value,
    selectedInvestedAmount: investmentPoint?.value ?? netInvestedAmount ?? 0,
    selectedPointDate: point.date,
    selectedCapPercentage: investmentPoint?.capPercentage ?? null,
    selectedBufferPercentage: investmentPoint?.bufferPercentage ?? null,
    selectedGapToBufferPercentage: investmentPoint?.gapToBufferPercentage ?? null,
    selectedBufferValue: investmentPoint?.bufferValue ?? null,
    selectedGapToBufferValue: investmentPoint?.gapToBufferValue ?? null,
    selectedProtectionEnd: investmentPoint?.protectedUntil ?? null,
    selectedDividendPaidOut: point.dividendPaidOut,
    periodReturnAmount: amount.toFixed(),
    periodReturnPercentage: writeReturn(
      point.nav,
      amount.toNumber(),
      getInvested(point, base),
      takenOut.toNumber(),
    ),
    periodTimeWeightedReturn: write((growth - 1) * 100),
  };
}

/** Without any history the figures are those of the portfolio's card. */
export const selectWholePortfolio = (portfolio: Portfolio): GraphSelection => ({
  ...NO_SELECTION,
  selectedPointValue: portfolio.nav,
  selectedInvestedAmount: portfolio.netInvestedAmount,
  selectedDividendPaidOut: write(portfolio.dividendPayout?.total ?? 0),
  periodReturnAmount: write(portfolio.pnlInception),
  periodReturnPercentage: writeReturn(
    portfolio.nav,
    portfolio.pnlInception,
    portfolio.netInvestedAmount,
    portfolio.withdrawnAmount,
  ),
  periodTimeWeightedReturn: write(portfolio.twrPercent),
});
