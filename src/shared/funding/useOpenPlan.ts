import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import type { TransferPlanParams } from '@/funding/recurring/transfer-plan/params';
import { useTranslations } from '@/localisation/context';
import { getStore } from '@/store/access';
import { useAppDispatch } from '@/store/hooks';
import { getUserTransferPlanId } from '@/store/user/selectors';
import { getTransferPlans } from '@/store/user/transferPlanThunks';
import { showToast } from '@/ui/feedback/showToast';

/** Leads to the customer's transfer plan, or to its set-up where there is none. A plan that can't be loaded is neither. */
export function useOpenPlan() {
  const dispatch = useAppDispatch();
  const { isFocused, navigate } = useAppNavigation();
  const { errors } = useTranslations();
  const getPlanId = () => getUserTransferPlanId(getStore().getState());
  return (params: Omit<TransferPlanParams, 'planId'>) => {
    const open = () => {
      const planId = getPlanId();
      const route = planId ? Routes.TRANSFER_INSTRUCTION : Routes.SETUP_TRANSFER_PLAN;
      navigate(route, { ...params, planId });
    };
    const fail = () => showToast(errors.unknown_error_text, { type: 'error' });
    if (getPlanId()) open();
    // Whoever has gone elsewhere meanwhile isn't led away from there.
    else dispatch(getTransferPlans(() => isFocused() && open(), fail, false));
  };
}
