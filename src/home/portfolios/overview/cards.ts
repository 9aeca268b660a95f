import { TierEnum } from '@/constants/account';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { getNow } from '@/localisation/dates';
import type { Portfolio } from '@/store/portfolio/records';
import dayjs from '@/utils/dayjs';

/** A card beside the portfolios. */
export type PromotionalEntry =
  | { cardType: 'crossSell'; type: string; key: string }
  | { cardType: 'financial' | 'startNew' | 'referral' };

interface Facts {
  portfolios: readonly Portfolio[];
  /** Types that the region offers to whoever hasn't got them. */
  eligibleTypes: readonly string[];
  tier: string | undefined;
  /** "YYYY-MM-DD". */
  planningDate: string | undefined;
  isReferralOn: boolean;
}

/** Days after the reference date in which a first talk is on offer. */
const PLANNING_DAYS = 30;

/** Members of these tiers have an adviser already. */
const ADVISED_TIERS: readonly (string | undefined)[] = [TierEnum.GOLD, TierEnum.PLATINUM];

function isPlanningOffered({ tier, planningDate }: Facts): boolean {
  if (!planningDate || ADVISED_TIERS.includes(tier)) return false;
  const date = dayjs(planningDate, 'YYYY-MM-DD');
  return getNow().startOf('day').diff(date, 'day') <= PLANNING_DAYS;
}

/** What is offered after the customer's portfolios, in this order. */
export function getPromotionalEntries(facts: Facts): PromotionalEntry[] {
  const { portfolios, eligibleTypes, isReferralOn } = facts;
  const held = new Set<string>(
    portfolios.map(({ type }) =>
      type === PORTFOLIO_TYPES.REITS100 ? PORTFOLIO_TYPES.REITS : type,
    ),
  );
  const missing = held.size > 0 ? eligibleTypes.filter((type) => !held.has(type)) : [];
  return [
    ...missing.map((type) => ({ cardType: 'crossSell' as const, type, key: `crossSell${type}` })),
    ...(isPlanningOffered(facts) ? [{ cardType: 'financial' as const }] : []),
    { cardType: 'startNew' },
    ...(isReferralOn ? [{ cardType: 'referral' as const }] : []),
  ];
}
