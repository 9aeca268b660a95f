import { TierEnum, UserRole } from '@/constants/account';
import { freeTradeOffers } from '@backend/world/brokerage/freeTrades';

import type { Situation } from '.';

const usual = 5;

const tier =
  (name: TierEnum): Situation =>
  (_world, customer) =>
    void (customer.givenTier = name);

const freeTrades =
  (perMonth: number, areUsedUp = false): Situation =>
  (world, { brokeragePortfolioId: account }) => {
    if (account) freeTradeOffers(world).set(account, { perMonth, areUsedUp });
  };

/** Tiers and free trades. */
export const settingsPricing = {
  'tier Blue': tier(TierEnum.BLUE),
  'tier Black': tier(TierEnum.BLACK),
  'tier Gold': tier(TierEnum.GOLD),
  'tier Platinum': tier(TierEnum.PLATINUM),
  'tier Diamond': tier(TierEnum.DIAMOND),
  'tier Corporate': tier(TierEnum.CORPORATE),
  'free trades used up': freeTrades(usual, true),
  '100 free trades': freeTrades(100),
  'no free trades': freeTrades(0),
  /** Who comes through the partner has a price list of their own. */
  'partner client': (_world, customer) => void (customer.role = UserRole.VUV_CLIENT),
} satisfies Record<string, Situation>;
