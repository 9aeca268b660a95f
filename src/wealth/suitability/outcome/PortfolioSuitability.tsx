import type { StepProps } from '@/onboarding/flow/step';
import type { SuitabilityParams } from '@/wealth/catalogue/choice/params';
import { SuitabilityOutcomeScreen } from '@/wealth/catalogue/choice/suitability/SuitabilityOutcomeScreen';

import { MainContainer } from './MainContainer';

/** The suitability check of the flows that are older than the unified one. */
export function PortfolioSuitability(step: StepProps<SuitabilityParams>) {
  return <SuitabilityOutcomeScreen {...step} design={MainContainer} />;
}
