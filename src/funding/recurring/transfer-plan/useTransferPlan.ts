import { useFreshMoney } from '@/app/product/useFreshMoney';
import { useLoad } from '@/app/request/useLoad';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { TransferPlanDetails } from '@/store/user/records';
import { getUserTransferPlanById, getUserTransferPlanId } from '@/store/user/selectors';
import { getTransferPlans } from '@/store/user/transferPlanThunks';

/** The customer's plan and the portfolios in it, loaded anew behind what the store has of them. */
export function useTransferPlan() {
  const dispatch = useAppDispatch();
  const planId = useAppSelector(getUserTransferPlanId);
  const stored = useAppSelector(getUserTransferPlanById);
  useFreshMoney();
  const { isLoading, retry } = useLoad(
    (done, failed) => dispatch(getTransferPlans(done, failed, true, false)),
    { refreshOnFocus: true },
  );
  const plan = planId ? (stored as TransferPlanDetails) : undefined;
  return { planId, plan, isLoading: isLoading && !plan, retry };
}
