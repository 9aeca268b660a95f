import type { Goal, GoalProjection } from '@/goals-kids/store/goalSlice';
import { get2PlaceDecimalNumber } from '@/localisation/amounts';
import { calculateHoldingsData } from '@/store/prices/useLivePortfolioData';
import { toDecimal } from '@/utils/decimal';

const NOTHING = { currentValue: 0, amountInvested: 0, change: 0, percentChange: 0, progress: 0 };

/** The part of a whole that is reached, from 0 to 1. */
export function getProgress(value: number, whole: number | string | undefined) {
  const target = toDecimal(whole);
  if (!target?.gt(0) || value <= 0) return 0;
  return Math.min(1, get2PlaceDecimalNumber(toDecimal(value)?.div(target)) ?? 0);
}

/** `liveValue` is that of the linked holdings, once their prices are known. */
export function getGoalFigures(
  goalInfo: Goal | null,
  projection: Pick<GoalProjection, 'amountInvested' | 'currentValue'>,
  liveValue: number | undefined,
) {
  if (!goalInfo) return { goalInfo, status: NOTHING };
  const amountInvested = toDecimal(projection.amountInvested)?.toNumber() ?? 0;
  const currentValue = liveValue ?? toDecimal(projection.currentValue)?.toNumber() ?? 0;
  const { overallReturn, overallReturnPercent } = calculateHoldingsData(
    currentValue,
    amountInvested,
  );
  return {
    goalInfo,
    status: {
      currentValue,
      amountInvested,
      change: overallReturn,
      percentChange: overallReturnPercent,
      progress: getProgress(currentValue, goalInfo.amount),
    },
  };
}

/** How far the full-width fill of a bar is pushed out of its track. */
export function getFillOffset(progress: number, width: number, minWidth: number) {
  return progress === 0 ? -width : (width - minWidth) * (progress - 1);
}
