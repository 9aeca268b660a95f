import { AnalystRatingTypeEnum } from '@/trade/security/store/enums';
import type { AnalystRating } from '@/trade/security/store/slice';

const SCALE = [
  [AnalystRatingTypeEnum.BUY, 'buyCount'],
  [AnalystRatingTypeEnum.OVERWEIGHT, 'overweightCount'],
  [AnalystRatingTypeEnum.HOLD, 'holdCount'],
  [AnalystRatingTypeEnum.UNDERWEIGHT, 'underweightCount'],
  [AnalystRatingTypeEnum.SELL, 'sellCount'],
] as const;

/** The step of the scale that is nearest to the average of all ratings; nothing without any. */
export function getConsensus(rating: Partial<AnalystRating> | null | undefined) {
  const counts = SCALE.map(([, field]) => rating?.[field] ?? 0);
  const total = counts.reduce((sum, count) => sum + count, 0);
  const steps = counts.reduce((sum, count, step) => sum + count * step, 0);
  return total > 0 ? SCALE[Math.round(steps / total)]?.[0] : undefined;
}
