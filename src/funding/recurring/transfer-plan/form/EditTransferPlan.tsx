import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useLogOnMount } from '@/funding/recurring/transfer-plan/useLogOnMount';
import { useOrigin } from '@/funding/recurring/transfer-plan/useOrigin';
import { useTranslations } from '@/localisation/context';
import { TRANSFER_PLAN_EVENTS as EVENTS } from '@/services/analytics/funds';
import { useAppSelector } from '@/store/hooks';
import { getUserTransferPlanById } from '@/store/user/selectors';
import { useBackHandler } from '@/ui/hooks/useBackHandler';

import { PlanPage } from './PlanPage';

export function EditTransferPlan() {
  const params = useParams(Routes.EDIT_TRANSFER_PLAN);
  const { portfolioId, sourceScreen, previousScreen } = params;
  const origin = useOrigin(params);
  const { navigate, goBack } = useAppNavigation();
  const texts = useTranslations().edit_transfer_plan_screen;
  const { currency } = useAppSelector(getUserTransferPlanById);
  useLogOnMount(EVENTS.EDIT_TRANSFER_PLAN_ONLOAD(currency));

  const leave = () => {
    if (sourceScreen && !previousScreen) navigate(origin.sourceScreen, origin.data);
    else goBack();
    return true;
  };
  useBackHandler(leave);

  return (
    <PlanPage
      caption={texts.screen_caption}
      // Opened from the instruction it has no source, and that one keeps its own.
      params={{ portfolioId, ...(sourceScreen && { sourceScreen }) }}
      onGoBack={leave}
    />
  );
}
