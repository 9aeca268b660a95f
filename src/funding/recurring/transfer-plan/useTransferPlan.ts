import { useLoad } from '@/app/request/useLoad';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { TransferPlanDetails } from '@/store/user/records';
import { getUserTransferPlanById, getUserTransferPlanId } from '@/store/user/selectors';
import { getTransferPlans } from '@/store/user/transferPlanThunks';

/** The customer's plan, fetched unless the store has it. */
export function useTransferPlan() {
  const dispatch = useAppDispatch();
  const planId = useAppSelector(getUserTransferPlanId);
  const stored = useAppSelector(getUserTransferPlanById);
  const { isLoading, retry } = useLoad((done, failed) => dispatch(getTransferPlans(done, failed)), {
    isEnabled: !planId,
  });
  return { planId, plan: planId ? (stored as TransferPlanDetails) : undefined, isLoading, retry };
}
