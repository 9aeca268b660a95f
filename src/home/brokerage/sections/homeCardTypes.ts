import type { ValueOf } from '@/constants/valueOf';

/** What a card of the brokerage's home leads to. */
export const HomeCardActionTypeEnum = {
  COMPLETE_KYC: 'COMPLETE_KYC',
  FUND_NOW: 'FUND_NOW',
  TRADE_NOW: 'TRADE_NOW',
  EXPLORE_STOCKS: 'EXPLORE_STOCKS',
  DISCOVER_COLLECTION: 'DISCOVER_COLLECTION',
  REFERRAL: 'REFERRAL',
  LINK: 'LINK',
  EXTERNAL_LINK: 'EXTERNAL_LINK',
  MODAL: 'MODAL',
} as const;
export type HomeCardActionTypeEnum = ValueOf<typeof HomeCardActionTypeEnum>;

/** What customers save for. @public */
export const GoalTypeEnum = {
  RETIREMENT: 'RETIREMENT',
  HOUSE: 'HOUSE',
  FUTURE: 'FUTURE',
  OTHER: 'OTHER',
} as const;
export type GoalTypeEnum = ValueOf<typeof GoalTypeEnum>;
