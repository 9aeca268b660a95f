import type { ValueOf } from '@/constants/valueOf';

export const MIN_BUNDLE_STOCK_COUNT = 3;
export const MAX_BUNDLE_STOCK_COUNT = 10;
/** Of one stock */
export const MIN_COMPOSITION_PERCENTAGE = 1;

/** Kinds of a basket's returns */
export const ReturnTypeEnum = { DIV_YIELD: 'DIV_YIELD', ANNUAL_RETURN: 'ANNUAL_RETURN' } as const;
export type ReturnTypeEnum = ValueOf<typeof ReturnTypeEnum>;
