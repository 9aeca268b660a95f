import { navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';

import { TransferSummary } from './TransferSummary';

export function OnboardingTransferSummary({ footer: Footer }: StepProps) {
  const texts = useTranslations().transfer_summary_screen;
  return (
    <TransferSummary
      isOnboardingFlow
      onSuccess={() => navigation.reset({ routes: [{ name: Routes.DASHBOARD }] })}
      footer={({ onSubmit, onCancel }) => (
        <Footer
          showSecondaryButton
          primaryText={texts.submit_cta}
          secondaryText={texts.cancel_transfer_cta}
          onPrimarySubmit={onSubmit}
          onSecondarySubmit={onCancel}
        />
      )}
    />
  );
}
