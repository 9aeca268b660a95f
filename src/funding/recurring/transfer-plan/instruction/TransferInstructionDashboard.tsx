import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { PlanFooter } from '@/funding/recurring/transfer-plan/PlanFooter';
import { transferInstructionTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { useOrigin } from '@/funding/recurring/transfer-plan/useOrigin';
import { useTranslations } from '@/localisation/context';
import { TRANSFER_PLAN_EVENTS as EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { getUserTransferPlanById } from '@/store/user/selectors';

import { TransferInstructionForm } from './TransferInstructionForm';

export function TransferInstructionDashboard() {
  const params = useParams(Routes.TRANSFER_INSTRUCTION);
  const { navigate } = useAppNavigation();
  const texts = useTranslations().transfer_instructions_screen;
  const { method } = useAppSelector(getUserTransferPlanById);
  const origin = useOrigin(params);

  const putOff = () => {
    logAnalytics(EVENTS.TRANSFER_LATER_CLICK(method, 'dashboard'));
    navigate(origin.sourceScreen, origin.data);
  };

  return (
    <TransferInstructionForm
      showEditButton
      highlightedPortfolioId={params.portfolioId}
      onSuccess={() => navigate(Routes.TRANSFER_SUMMARY, origin)}
      footer={({ submitCb, disableSubmit }) => (
        <PlanFooter
          secondary={{
            children: texts.transfer_later_cta,
            testID: testIDs.TRANSFER_LATER_CTA,
            onPress: putOff,
          }}
          primary={{
            children: texts.made_transfer_cta,
            testID: testIDs.TRANSFERRED_CTA,
            disabled: disableSubmit,
            onPress: submitCb,
          }}
        />
      )}
    />
  );
}
