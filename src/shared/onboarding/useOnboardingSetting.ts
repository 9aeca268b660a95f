import { createContext, use } from 'react';

import type { FlowId } from '@/constants/onboardingFlowIds';
import { ONBOARDING_FLOWS } from '@/constants/onboardingFlows';
import type { Setting } from '@/onboarding/flow/mount';
import { useAppSelector } from '@/store/hooks';
import { selectFlowId } from '@/store/user/onboardingSelectors';

import { useUnifiedOnboarding } from './useUnifiedOnboarding';

/** The flow that the container runs. It stays when the last step has opened the account. */
export const FlowContext = createContext<FlowId | undefined>(undefined);

/** Called when the container's open step is refused. */
export const RefusalContext = createContext<(() => void) | undefined>(undefined);

/** The flow around a step; outside the container, the one that the customer would enter. */
export function useOnboardingSetting(): Setting {
  const running = use(FlowContext);
  const flow = useAppSelector((state) => running ?? selectFlowId(state));
  const [isUnified] = useUnifiedOnboarding();
  const { region, product, isOlderDesign, isExtension = false } = ONBOARDING_FLOWS[flow];
  return {
    flow,
    region,
    product,
    isUnified,
    isExtension,
    design: isOlderDesign ? 'older' : 'newer',
  };
}
