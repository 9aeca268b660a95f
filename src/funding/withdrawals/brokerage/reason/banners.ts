import type { ValueOf } from '@/constants/valueOf';

export const BannerTypeEnum = {
  CROSS_SELL_BANNER: 'CROSS_SELL_BANNER',
  TRADE_BANNER: 'TRADE_BANNER',
} as const;
export type BannerTypeEnum = ValueOf<typeof BannerTypeEnum>;

export const RedirectionType = { TRANSFER_TO_WEALTH: 'TRANSFER_TO_WEALTH' } as const;
export type RedirectionType = ValueOf<typeof RedirectionType>;
