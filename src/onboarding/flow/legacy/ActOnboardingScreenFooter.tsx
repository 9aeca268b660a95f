import { useTranslations } from '@/localisation/context';
import { completeLater } from '@/shared/onboarding/completeLater';

import { type LegacyFooterProps, OnboardingScreenFooter } from './OnboardingScreenFooter';

/** The older footer of the brokerage's steps. Its "Complete later" always leaves. */
export function ActOnboardingScreenFooter(props: LegacyFooterProps) {
  const { complete_later_cta } = useTranslations().drawer_and_flow_screen;
  return (
    <OnboardingScreenFooter
      {...props}
      secondaryText={props.secondaryText ?? complete_later_cta}
      onSecondarySubmit={() => completeLater({ ...props, skipOnSecondaryPress: true })}
    />
  );
}
