import { useAppSelector } from '@/store/hooks';
import {
  getIsKycFlowCompleted,
  getUserOnboardingPortfolioType,
} from '@/store/user/onboardingSelectors';

/** The portfolio type and the flow, as the introduction's events take them. */
export function usePlanEventLabels() {
  const portfolioType = useAppSelector(getUserOnboardingPortfolioType);
  const isOnboarded = useAppSelector(getIsKycFlowCompleted);
  return [portfolioType, isOnboarded ? 'dashboard' : 'onboarding'] as const;
}
