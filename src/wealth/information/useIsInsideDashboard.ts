import { useAppSelector } from '@/store/hooks';
import {
  selectIsManagedOnboardingCompleted,
  selectIsWealthOnboardingCompleted,
} from '@/store/user/onboardingSelectors';
import { getIsPlovaPortfolio } from '@/utils/portfolios';

/** Whether the customer is through the onboarding that a portfolio type asks for. */
export const useIsInsideDashboard = (type: string) =>
  useAppSelector(
    getIsPlovaPortfolio(type)
      ? selectIsWealthOnboardingCompleted
      : selectIsManagedOnboardingCompleted,
  );
