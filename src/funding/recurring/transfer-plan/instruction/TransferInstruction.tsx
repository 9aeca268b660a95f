import { navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { StepKeys } from '@/constants/stepKeys';
import { useLogOnMount } from '@/funding/recurring/transfer-plan/useLogOnMount';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { TRANSFER_PLAN_EVENTS as EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchWealthKycDetails } from '@/store/user/kycThunks';
import { getUserTransferPlanById } from '@/store/user/selectors';

import { TransferInstructionForm } from './TransferInstructionForm';

export function TransferInstruction({ footer: Footer, navigateToKYCScreen }: StepProps) {
  const dispatch = useAppDispatch();
  const texts = useTranslations().transfer_instructions_screen;
  const { method } = useAppSelector(getUserTransferPlanById);
  const { send, sendSteps, isSending } = useSendStep(navigateToKYCScreen);
  useLogOnMount(EVENTS.TRANSFER_INSTRUCTION_PAYMENT_SCREEN_LOAD(method, 'onboarding'));

  const goOn = () =>
    sendSteps(async () => dispatch(fetchWealthKycDetails()), { refreshUserInfo: true });

  const putOff = () => {
    logAnalytics(EVENTS.TRANSFER_INSTRUCTION_SKIP_CLICK());
    send(
      { currentStep: StepKeys.TRANSFER_INSTRUCTIONS_SETUP, skipTransferPlanSetup: true },
      {
        button: 'secondary',
        refreshUserInfo: true,
        stay: true,
        onSaved: () => {
          logAnalytics(EVENTS.TRANSFER_LATER_CLICK(method, 'onboarding'));
          navigation.reset({ routes: [{ name: Routes.DASHBOARD }] });
        },
      },
    );
  };

  return (
    <TransferInstructionForm
      isOnboardingFlow
      onSuccess={goOn}
      footer={({ submitCb }) => (
        <Footer
          showSecondaryButton
          primaryText={texts.made_transfer_cta}
          secondaryText={texts.transfer_later_cta}
          onPrimarySubmit={isSending ? undefined : submitCb}
          onSecondarySubmit={putOff}
        />
      )}
    />
  );
}
