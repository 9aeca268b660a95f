import { formatNumberWithCommas } from '@/localisation/amounts';
import { getDateInMonthYear } from '@/localisation/dates';
import {
  calculateForecastAmount,
  calculateForecastAmountFirstYear,
  calculateLikelyForecastAmount,
  FIRST_YEAR_STEPS,
} from '@/shared/forecast/formulas';
import type { ForecastKind, ForecastRateTable } from '@/wealth/catalogue/store/records';
import type { ForecastInputs } from '@/wealth/catalogue/store/slice';

type Rates = ForecastRateTable | undefined;

export interface ForecastDetails {
  lumpsum: number;
  sip: number;
  timeframe: number;
  risk: number;
  riskRecommended: number;
  portfolioType: string;
  /** The likely amount at the end. */
  savingsWithOvra: number;
  /** The deposits without any growth. */
  savingsByItself: number;
  /** How far each bar is filled; 1 is the likely amount. */
  savingsWithOvraWidth: number;
  savingsByItselfWidth: number;
}

export function getForecastDetails(
  rates: Rates,
  inputs: ForecastInputs & Pick<ForecastDetails, 'riskRecommended' | 'portfolioType'>,
  year: number,
): ForecastDetails {
  const { depositOneTime: lumpsum, depositMonthly: sip, goalPeriod: timeframe } = inputs;
  const { riskSelected: risk, riskRecommended, portfolioType } = inputs;
  const likely = calculateLikelyForecastAmount(rates, lumpsum, sip, timeframe, risk, year);
  const savingsByItself = lumpsum + sip * 12 * timeframe;
  return {
    lumpsum,
    sip,
    timeframe,
    risk,
    riskRecommended,
    portfolioType,
    savingsWithOvra: likely,
    savingsByItself,
    savingsWithOvraWidth: likely ? 1 : 0,
    savingsByItselfWidth: savingsByItself / likely || 0,
  };
}

/** Conservative, likely and optimistic. */
export type Outcome = 'y1' | 'y2' | 'y3';

export interface ForecastPoint {
  /** A year, or a month and its year. */
  x: string;
  data: Record<Outcome, number> & Record<`${Outcome}_str`, string>;
}

function toPoint(x: string, amountOf: (kind: ForecastKind) => number): ForecastPoint {
  const [y1, y2, y3] = [amountOf('conservative'), amountOf('likely'), amountOf('optimistic')];
  return {
    x,
    data: {
      y1,
      y2,
      y3,
      y1_str: formatNumberWithCommas(y1),
      y2_str: formatNumberWithCommas(y2),
      y3_str: formatNumberWithCommas(y3),
    },
  };
}

/** A point for each year from now on; a single year has one for each month. January is month 0. */
export function getForecastPoints(
  rates: Rates,
  {
    lumpsum,
    sip,
    timeframe,
    risk,
  }: Pick<ForecastDetails, 'lumpsum' | 'sip' | 'timeframe' | 'risk'>,
  year: number,
  month: number,
): ForecastPoint[] {
  if (timeframe === 1) {
    return Array.from({ length: FIRST_YEAR_STEPS }, (_, step) =>
      toPoint(getDateInMonthYear(new Date(year, month + step)), (kind) =>
        calculateForecastAmountFirstYear(rates, lumpsum, sip, step + 1, risk, kind, year),
      ),
    );
  }
  return Array.from({ length: timeframe > 1 ? timeframe + 1 : 1 }, (_, years) =>
    toPoint(String(year + years), (kind) =>
      years === 0 ? lumpsum : calculateForecastAmount(rates, lumpsum, sip, years, risk, kind, year),
    ),
  );
}

/** After an edit the index may still be that of a longer list. */
export function getSelectedPoint(points: readonly ForecastPoint[], index: number) {
  'worklet';
  return points[Math.min(index, points.length - 1)];
}
