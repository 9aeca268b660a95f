import { useTranslations } from '@/localisation/context';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';

import type { StepFooterProps } from './step';

/** For a step outside the onboarding, where nothing follows and nothing can be put off. */
export function SubmitFooter({ disabled, onPrimarySubmit }: StepFooterProps) {
  const { submit_cta } = useTranslations().general;
  return (
    <OnboardingScreenFooter
      primaryText={submit_cta}
      disabled={disabled}
      onPrimarySubmit={onPrimarySubmit}
    />
  );
}
