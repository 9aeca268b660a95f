import { useState } from 'react';

import { PAYMENT_METHODS } from '@/constants/money';
import { usePlanSubmit } from '@/funding/recurring/transfer-plan/usePlanSubmit';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { getIsKycFlowCompleted } from '@/store/user/onboardingSelectors';
import { getUserTransferPlanId } from '@/store/user/selectors';
import {
  createTransferPlan,
  type TransferPlanRequest,
  updateTransferPlanById,
} from '@/store/user/transferPlanThunks';

/** Creates the customer's plan or changes it. The button spins until `onSuccess` calls `done`. */
export function useSavePlan(onSuccess: (done: () => void) => void, isOnboardingFlow: boolean) {
  const dispatch = useAppDispatch();
  const planId = useAppSelector(getUserTransferPlanId);
  // In the onboarding the method is recorded by a later step.
  const isAccountOpen = useAppSelector(getIsKycFlowCompleted);
  const [isFinishing, setFinishing] = useState(false);
  const { submit } = usePlanSubmit(isOnboardingFlow, isFinishing);

  const onDone = () => {
    setFinishing(true);
    onSuccess(() => {
      if (isAccountOpen) dispatch(refreshAfterChange({ showLoader: false }));
      setFinishing(false);
    });
  };

  return (plan: TransferPlanRequest) => {
    if (isFinishing) return;
    const update = isAccountOpen
      ? { ...plan, instructions: { method: PAYMENT_METHODS.BANK_TRANSFER } }
      : plan;
    submit(
      (done, failed) =>
        dispatch(
          planId
            ? updateTransferPlanById(planId, update, done, failed)
            : createTransferPlan(plan, done, failed),
        ),
      // A plan moves no money, and a second one takes the place of the first.
      { lookAt: null, onDone },
    );
  };
}
