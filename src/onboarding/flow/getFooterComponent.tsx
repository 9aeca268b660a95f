import { ProductEnum } from '@/constants/products';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';

import { ActOnboardingScreenFooter } from './ActOnboardingFooter';
import { ActOnboardingScreenFooter as LegacyActFooter } from './legacy/ActOnboardingScreenFooter';
import { OnboardingScreenFooter as LegacyFooter } from './legacy/OnboardingScreenFooter';
import type { StepFooterProps } from './step';

// They use no hooks, so a step may call them as well as draw them.
const plain = (props: StepFooterProps) => <OnboardingScreenFooter {...props} />;
const brokerage = (props: StepFooterProps) => <ActOnboardingScreenFooter {...props} />;
const legacyPlain = (props: StepFooterProps) => <LegacyFooter {...props} />;
const legacyBrokerage = (props: StepFooterProps) => <LegacyActFooter {...props} />;

/** `hasOwnDeferral`: the step's second button puts off its documents, and then goes on by itself. */
export function getFooterComponent(
  product: ProductEnum,
  isLegacy: boolean,
  hasOwnDeferral: boolean,
) {
  const canWait = product === ProductEnum.ACTIVE_TRADING;
  if (isLegacy) return canWait ? legacyBrokerage : legacyPlain;
  return canWait && !hasOwnDeferral ? brokerage : plain;
}
