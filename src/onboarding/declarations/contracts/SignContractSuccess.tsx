/*
 * Shows the full-screen success modal after signing and hands the navigation callback to
 * useLeadOn. The modal has no visibility state of its own: it shows for as long as this component
 * is mounted, so a caller mounts it only once the contract is signed, as SignContractHK does.
 */
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { useLeadOn } from './useLeadOn';

const testIds = addPackage({ container: 'container' });

/** Covers the signed contract for a moment, and then leads on. */
export function SignContractSuccess({
  navigateToKYCScreen,
}: Pick<StepProps, 'navigateToKYCScreen'>) {
  const texts = useTranslations().sign_contract_screen;
  const { spacing } = useTheme();
  useLeadOn(navigateToKYCScreen);
  return (
    <FullScreenSuccessModal
      isVisible
      caption={texts.signed_text}
      subCaption={texts.signed_description_text}
      subCaptionStyle={{ marginHorizontal: spacing.s12 }}
      testID={testIds.container}
    />
  );
}
