import type { ValueOf } from '@/constants/valueOf';

/** Which profit or loss the holdings show: that since the purchase, or today's. */
export const PnlTypeEnum = { UNREALISED: 'UNREALISED', DAILY: 'DAILY' } as const;
export type PnlTypeEnum = ValueOf<typeof PnlTypeEnum>;

export const ReturnTypeEnum = { ABSOLUTE: 'ABSOLUTE', PERCENTAGE: 'PERCENTAGE' } as const;
export type ReturnTypeEnum = ValueOf<typeof ReturnTypeEnum>;
