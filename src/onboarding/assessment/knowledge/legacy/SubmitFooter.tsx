/*
 * Puts the general submit text on the onboarding's footer.
 */
import { useTranslations } from '@/localisation/context';
import { OnboardingScreenFooter } from '@/onboarding/flow/legacy/OnboardingScreenFooter';
import type { StepFooterProps } from '@/onboarding/flow/step';

/** The older pages' button outside the onboarding. */
export function SubmitFooter(props: StepFooterProps) {
  const { general } = useTranslations();
  // The spread comes first, so the fixed width and text win over the caller's.
  return <OnboardingScreenFooter {...props} primaryFullWidth primaryText={general.submit_cta} />;
}
