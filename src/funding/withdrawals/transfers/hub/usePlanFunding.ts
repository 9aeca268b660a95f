import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLoad } from '@/app/request/useLoad';
import { Routes } from '@/constants/routes';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useOpenPlan } from '@/shared/funding/useOpenPlan';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { takesNoPlan } from '@/store/portfolio/takesNoPlan';
import { getUserTransferPlanId } from '@/store/user/selectors';
import { getTransferPlans } from '@/store/user/transferPlanThunks';

/** Adds funds through the customer's transfer plan, where the region has such plans. */
export function usePlanFunding(sourceScreen: string | undefined) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const openPlan = useOpenPlan();
  const isPlanned = useFeatureToggle().isEnabled('transferPlan');
  const planId = useAppSelector(getUserTransferPlanId);
  const { isLoading, hasFailed } = useLoad(
    (done, failed) => dispatch(getTransferPlans(done, failed, false)),
    { isEnabled: isPlanned && !planId },
  );

  const addFunds = (portfolio?: Portfolio) => {
    const params = {
      portfolioId: portfolio?.id,
      previousScreen: Routes.MANAGE_FUNDS,
      sourceScreen,
    };
    if (takesNoPlan(portfolio?.type))
      return navigate(Routes.ADD_FUNDS_METHOD, { ...params, portfolio });
    openPlan(params);
  };
  return { isPlanned, hasNoPlan: isPlanned && !planId && !isLoading && !hasFailed, addFunds };
}
