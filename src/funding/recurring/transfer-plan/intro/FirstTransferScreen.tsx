import { ScrollView } from 'react-native';

import type { StepProps } from '@/onboarding/flow/step';
import { TRANSFER_PLAN_EVENTS as EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';

import { FirstTransfer } from './FirstTransfer';
import { usePlanEventLabels } from './usePlanEventLabels';

export function FirstTransferScreen({ footer: Footer, navigateToKYCScreen }: StepProps) {
  const labels = usePlanEventLabels();
  return (
    <>
      <ScrollView>
        <FirstTransfer />
      </ScrollView>
      <Footer
        onPrimarySubmit={() => {
          logAnalytics(EVENTS.TRANSFER_PLAN_NEXT_CLICK(...labels));
          navigateToKYCScreen();
        }}
      />
    </>
  );
}
