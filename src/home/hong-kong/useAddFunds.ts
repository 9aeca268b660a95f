import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { getStore } from '@/store/access';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getPortfolios } from '@/store/portfolio/selectors';
import { getUserTransferPlanId } from '@/store/user/selectors';
import { getTransferPlans } from '@/store/user/transferPlanThunks';

/** Leads to the transfer plan, which shares a deposit among the portfolios. Without a portfolio there is none. */
export function useAddFunds(onAddPortfolio: () => void) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const hasPortfolio = useAppSelector(getPortfolios).length > 0;
  const getPlanId = () => getUserTransferPlanId(getStore().getState());
  const openPlan = () =>
    navigate(getPlanId() ? Routes.TRANSFER_INSTRUCTION : Routes.SETUP_TRANSFER_PLAN, {
      planId: getPlanId(),
      sourceScreen: Routes.TAB_HOME,
      previousScreen: Routes.TAB_HOME,
    });
  return () => {
    if (!hasPortfolio) onAddPortfolio();
    else if (getPlanId()) openPlan();
    else dispatch(getTransferPlans(openPlan, undefined, false));
  };
}
