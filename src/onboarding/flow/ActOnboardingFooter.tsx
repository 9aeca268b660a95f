import { useTranslations } from '@/localisation/context';
import { completeLater } from '@/shared/onboarding/completeLater';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';

import type { StepFooterProps } from './step';

/** The footer of the brokerage's steps, with "Complete later". */
export function ActOnboardingScreenFooter(props: StepFooterProps) {
  const { complete_later_cta } = useTranslations().drawer_and_flow_screen;
  return (
    <OnboardingScreenFooter
      showSecondaryButton
      {...props}
      secondaryText={props.secondaryText ?? complete_later_cta}
      onSecondarySubmit={() => completeLater(props)}
    />
  );
}
