import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { useAppSelector } from '@/store/hooks';
import { selectOnboardingFlowType } from '@/store/user/onboardingSelectors';

/** Whether one common onboarding serves all products of the customer, each added as an extension. */
export const useUnifiedOnboarding = (): [boolean] => [
  useAppSelector(selectOnboardingFlowType) === OnboardingFlowTypeVariants.UNIFIED,
];
