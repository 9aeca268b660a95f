import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { useTimeout } from '@/ui/hooks/useTimeout';

const SUCCESS_TIME = 3000;

/** Goes on to the next step once a success screen has been seen. */
export function useLeadOn(navigateToKYCScreen: NavigateToKYCScreen) {
  useTimeout(navigateToKYCScreen, SUCCESS_TIME);
}
