import type { ValueOf } from '@/constants/valueOf';

/** The periods for which the combined home shows returns. */
export const PnlTimeEnum = {
  ONE_DAY: 'oneDay',
  ONE_WEEK: 'oneWeek',
  ONE_MONTH: 'oneMonth',
  ONE_YEAR: 'oneYear',
  MAX_RETURN: 'max',
} as const;
export type PnlTimeEnum = ValueOf<typeof PnlTimeEnum>;
