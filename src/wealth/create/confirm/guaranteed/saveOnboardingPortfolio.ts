/*
 * Saves the choices made on the overview onto a guaranteed portfolio that exists already. The
 * thunk first makes sure that the pending portfolio has an id, then picks the target, updates it
 * and refreshes the account data. The order matters, since the target can be found only in the
 * state that the first fetch has filled.
 */
import { step } from '@/app/product/useSubmit';
import { addBreadcrumb, captureException, captureMessage } from '@/services/crashReporting';
import type { PortfolioChange } from '@/store/portfolio/records';
import { getPortfolios } from '@/store/portfolio/selectors';
import { updatePortfolioInfo } from '@/store/portfolio/thunks';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { fetchUserInfoData, refreshAfterChange } from '@/store/user/accountThunks';
import {
  getCashExtensionPortfolio,
  selectIsWealthOnboardingCompleted,
  selectOnboardingInfo,
} from '@/store/user/onboardingSelectors';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';

/** Never a portfolio of another kind: that would get the name and the term of this one. */
function findTarget(state: RootState, type: string) {
  // The pending portfolio comes first. One of the customer's own with the same type is taken only
  // if the pending one isn't guaranteed or has no id.
  const pending = getCashExtensionPortfolio(state);
  if (getIsGuaranteedPortfolio(pending?.type) && pending?.id) return pending.id;
  captureMessage('Portfolio overview screen coming for non guaranteed portfolio');
  const own = getPortfolios(state).find((portfolio) => portfolio.type === type);
  // `type` comes from the caller and may be of any kind, so a match in the list isn't enough by
  // itself.
  if (own && getIsGuaranteedPortfolio(type)) {
    captureMessage(`Updating the guaranteed portfolio ${own.id} instead`);
    return own.id;
  }
  captureException(new Error('No guaranteed portfolio found'));
  return undefined;
}

/** Writes the customer's choices onto the guaranteed portfolio that the onboarding has opened. */
export const saveOnboardingPortfolio =
  (type: string, change: PortfolioChange, flowType?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // With a guaranteed type but no id there is nothing to address the update to, so the user's
    // data is fetched first.
    const held = getCashExtensionPortfolio(getState());
    // Right after the choice the app holds its own note of it; the id is the server's.
    if (getIsGuaranteedPortfolio(held?.type) && !held?.id)
      await step<unknown>((done, failed) => dispatch(fetchUserInfoData(done, failed)));

    // Read afresh, as the fetch above may have changed the state since `held` was taken.
    const state = getState();
    const pending = getCashExtensionPortfolio(state);
    addBreadcrumb(
      [
        `updating portfolio info for ${pending?.id}`,
        `type: ${pending?.type}`,
        `cashOnboardingCompleted: ${selectOnboardingInfo(state)?.cashOnboardingCompleted}`,
        `isWealthOnboardingCompleted: ${selectIsWealthOnboardingCompleted(state)}`,
        `flowType: ${flowType}`,
        `totalPortfolios: ${getPortfolios(state).length}`,
      ].join(', '),
    );
    const id = findTarget(state, type);
    // This ends normally instead of throwing, so the onboarding goes on with nothing written; the
    // missing portfolio has been reported by then.
    if (!id) return;
    // Awaited before the refresh, which would otherwise be able to bring back the values from
    // before the update.
    await step((done, failed) => dispatch(updatePortfolioInfo(id, change, done, failed)));
    dispatch(refreshAfterChange({ shouldUpdateAccountInfo: false, showLoader: false }));
  };
