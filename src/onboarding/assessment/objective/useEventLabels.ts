import { useAppSelector } from '@/store/hooks';
import {
  getUserOnboardingPortfolioType,
  selectIsManagedOnboardingCompleted,
  selectOnboardingFlowType,
} from '@/store/user/onboardingSelectors';

/** What the step's events say about the customer. */
export function useEventLabels() {
  const portfolioType = useAppSelector(getUserOnboardingPortfolioType) ?? '';
  const flowType = useAppSelector(selectOnboardingFlowType) ?? '';
  const isOnboarded = useAppSelector(selectIsManagedOnboardingCompleted);
  return { portfolioType, flowType, origin: isOnboarded ? 'dashboard' : 'onboarding' };
}
