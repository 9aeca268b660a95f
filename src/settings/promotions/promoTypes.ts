/*
 * Names the promotion types as string constants, with a type of the same name for their values.
 */
import type { ValueOf } from '@/constants/valueOf';

export const PromoTypeEnum = {
  MONTHLY_FREE_TRADES: 'MONTHLY_FREE_TRADES',
  BUNDLES: 'BUNDLES',
  UNLIMITED_FREE_TRADES: 'UNLIMITED_FREE_TRADES',
} as const;
export type PromoTypeEnum = ValueOf<typeof PromoTypeEnum>;
