import { useEffect, useEffectEvent } from 'react';

import type { NavigateToKYCScreen } from '@/onboarding/flow/step';

const SUCCESS_TIME = 3000;

/** Goes on to the next step once a success screen has been seen. */
export function useLeadOn(navigateToKYCScreen: NavigateToKYCScreen) {
  const leadOn = useEffectEvent(() => navigateToKYCScreen());
  useEffect(() => {
    const timer = setTimeout(leadOn, SUCCESS_TIME);
    return () => clearTimeout(timer);
  }, []);
}
