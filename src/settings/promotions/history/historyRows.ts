import type { Promo, ReferralHistory } from '@/store/user/records';

type Reward = NonNullable<Promo['userPromoDetails']>[number];

/** One reward of a code. */
export interface PromoHistoryRow extends Pick<
  Reward,
  'expiryDate' | 'status' | 'type' | 'rewardType' | 'description'
> {
  /** The code. */
  header: string;
  createdAt: string;
}

/** A code without rewards gives no row. */
export const v3ToV2Transformer = (userPromos: readonly Promo[]): PromoHistoryRow[] =>
  userPromos.flatMap(({ code, appliedDate, userPromoDetails = [] }) =>
    userPromoDetails.map(({ expiryDate, status, type, rewardType, description }) => ({
      header: code,
      createdAt: appliedDate,
      expiryDate,
      status,
      type,
      rewardType,
      description,
    })),
  );

export type StatusDescriptions = ReferralHistory['promoStatusDescription'];

const UNKNOWN = { displayText: '', description: '' };

/** What a state is called and what it means. The server may send one that it doesn't describe. */
export const describeStatus = (descriptions: StatusDescriptions, status: string) =>
  (descriptions && Object.hasOwn(descriptions, status) && descriptions[status]) || UNKNOWN;
