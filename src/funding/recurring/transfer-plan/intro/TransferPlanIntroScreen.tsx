import { ScrollView } from 'react-native';

import { useLogOnMount } from '@/funding/recurring/transfer-plan/useLogOnMount';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { TRANSFER_PLAN_EVENTS as EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';

import { TransferPlanIntro } from './TransferPlanIntro';
import { usePlanEventLabels } from './usePlanEventLabels';

export function TransferPlanIntroScreen({ footer: Footer, navigateToKYCScreen }: StepProps) {
  const texts = useTranslations().setup_transfer_plan_intro_screen;
  const labels = usePlanEventLabels();
  useLogOnMount(EVENTS.SETUP_TRANSFER_PLAN_SCREEN_LOAD(...labels));
  return (
    <>
      <ScrollView>
        <TransferPlanIntro />
      </ScrollView>
      <Footer
        primaryText={texts.setup_plan_text}
        onPrimarySubmit={() => {
          logAnalytics(EVENTS.SETUP_TRANSFER_PLAN_CLICK(...labels));
          navigateToKYCScreen();
        }}
      />
    </>
  );
}
