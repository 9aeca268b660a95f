import { TierEnum } from './account';

/** For managing a portfolio, in percent a year. */
export const MANAGEMENT_FEES: Readonly<Record<TierEnum, { managed: number; cash: number }>> = {
  [TierEnum.BLUE]: { managed: 0.65, cash: 0.15 },
  [TierEnum.BLACK]: { managed: 0.5, cash: 0.15 },
  [TierEnum.GOLD]: { managed: 0.4, cash: 0.15 },
  [TierEnum.PLATINUM]: { managed: 0.35, cash: 0 },
  [TierEnum.DIAMOND]: { managed: 0.35, cash: 0 },
  [TierEnum.CORPORATE]: { managed: 0.35, cash: 0.15 },
};

/**
 * From what worth of everything that a customer has each tier is given, lowest first. Hong Kong's amounts are
 * Singapore's at six to one; nothing is managed in Australia.
 */
export const TIER_MINIMUMS = [
  { tier: TierEnum.BLACK, SGD: 20_000, HKD: 120_000 },
  { tier: TierEnum.GOLD, SGD: 100_000, HKD: 600_000 },
  { tier: TierEnum.PLATINUM, SGD: 500_000, HKD: 3_000_000 },
] as const;
