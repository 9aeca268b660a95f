import { getReferralHistoryDetails } from '@/store/account/referralThunks';
import type { AppThunk } from '@/store/types';
import { getUserReferralHistory } from '@/store/user/selectors';

/** Brings up to date what is held. `useReferralHistory` fetches what isn't. */
export const refreshReferralHistory = (): AppThunk => (dispatch, getState) => {
  if (getUserReferralHistory(getState()).promoStatusDescription)
    void dispatch(getReferralHistoryDetails());
};
