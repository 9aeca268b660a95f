import type { AddFundsMethodParams } from '@/funding/add-funds/params';
import type { StepProps } from '@/onboarding/flow/step';
import { resetToDashboard } from '@/shared/onboarding/completeLater';
import { useAppDispatch } from '@/store/hooks';
import { refreshAfterChange } from '@/store/user/accountThunks';

import { AddFundsMethodContainer } from './page/AddFundsMethodContainer';

/** The last step of Hong Kong's onboarding for a guaranteed portfolio, which takes no transfer plan. */
export function TransferPlanB({ route, navigateToKYCScreen }: StepProps<AddFundsMethodParams>) {
  const dispatch = useAppDispatch();
  const step = {
    // The step before it is closed.
    onLater: resetToDashboard,
    onDone: () => {
      dispatch(refreshAfterChange({ showLoader: false }));
      navigateToKYCScreen();
    },
  };
  return <AddFundsMethodContainer {...route.params} isOnboarding step={step} />;
}
