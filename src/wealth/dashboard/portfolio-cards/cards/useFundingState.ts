import { type FeatureKey, MetaFlags } from '@/constants/flags';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { selectAccountConfigFeature } from '@/store/user/selectors';

/** How the account and the region tell of money that is on its way into a portfolio. */
export function useFundingState({ type, partOfTransferPlan, depositConfirmed }: Portfolio) {
  const { isEnabled } = useFeatureToggle();
  const hasFlag = useAppSelector((state) => selectAccountConfigFeature(state, MetaFlags.FIT));
  const usesPlans = isEnabled('transferPlan');
  return {
    isFundsInTransitOn:
      Boolean(hasFlag) && isEnabled(`${type}.isFundsInTransitEnabled` as FeatureKey),
    hasDeposit: usesPlans ? partOfTransferPlan : depositConfirmed,
    isInPlan: usesPlans && partOfTransferPlan,
  };
}
