import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { PlanFooter } from '@/funding/recurring/transfer-plan/PlanFooter';
import { transferInstructionTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { useTranslations } from '@/localisation/context';

import { TransferSummary } from './TransferSummary';

export function TransferSummaryDashboard() {
  const { sourceScreen = Routes.DASHBOARD, data } = useParams(Routes.TRANSFER_SUMMARY);
  const { navigate } = useAppNavigation();
  const texts = useTranslations().transfer_summary_screen;
  return (
    <TransferSummary
      onSuccess={() => navigate(sourceScreen, data)}
      footer={({ onSubmit, onCancel, disabled }) => (
        <PlanFooter
          secondary={{
            children: texts.cancel_transfer_cta,
            testID: testIDs.TRANSFER_LATER_CTA,
            onPress: onCancel,
          }}
          primary={{
            children: texts.submit_cta,
            testID: testIDs.TRANSFERRED_CTA,
            disabled,
            onPress: onSubmit,
          }}
        />
      )}
    />
  );
}
