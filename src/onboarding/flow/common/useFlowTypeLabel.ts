import { useAppSelector } from '@/store/hooks';
import { selectOnboardingFlowType } from '@/store/user/onboardingSelectors';

/** The customer's kind of onboarding, as events name it. */
export const useFlowTypeLabel = () => useAppSelector(selectOnboardingFlowType) ?? '';
