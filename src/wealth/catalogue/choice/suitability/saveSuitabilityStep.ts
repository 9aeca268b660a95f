import { step } from '@/app/product/useSubmit';
import { StepKeys } from '@/onboarding/flow/store/steps';
import type { AppThunk } from '@/store/types';
import { updatePendingPortfolio } from '@/store/user/accountThunks';
import { patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';
import type { PendingPortfolio } from '@/store/user/records';
import { setOnboardingSuitabilityCheckStatus } from '@/store/user/slice';

const STEP = {
  isSuitabilityCheckStepCrossed: true,
  currentStep: StepKeys.SUITABLE_PORTFOLIO_CREATION,
};
const QUIETLY = { showLoader: false };

/** Closes the onboarding's suitability step. Without a portfolio, for the one that the account remembers. */
export const saveSuitabilityStep =
  (pendingPortfolio?: PendingPortfolio): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (pendingPortfolio)
      await step((done, failed) =>
        dispatch(updatePendingPortfolio({ pendingPortfolio }, done, failed, QUIETLY)),
      );
    await step<unknown>((done, failed) =>
      dispatch(patchUpdateKycDetails(STEP, done, failed, QUIETLY)),
    );
    if (pendingPortfolio) dispatch(setOnboardingSuitabilityCheckStatus());
  };
