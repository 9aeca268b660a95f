import { joinReads } from '@/app/request/answerOrder';
import { client } from '@/app/request/client';
import { getApiUrl } from '@/app/request/urls/selectors';
import { ApiUrls } from '@/constants/endpoints';
import { bearer } from '@/constants/headers';
import { captureMessage } from '@/services/crashReporting';
import type { AppThunk } from '@/store/types';
import { setReferralHistoryFetchStatus } from '@/store/ui/slice';
import type { ReferralHistory } from '@/store/user/records';
import { getAccessToken, getUserId } from '@/store/user/selectors';
import { setReferralHistory } from '@/store/user/slice';

const getReferralHistory = (accessToken: string, baseUrl: string) =>
  client.get<ReferralHistory | undefined>(baseUrl + ApiUrls.PROMO_HISTORY, {
    headers: bearer(accessToken),
  });

/** The codes that the customer has used, and what came of them. Answers whether that has arrived. */
export const getReferralHistoryDetails =
  (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
    const state = getState();
    const isSameCustomer = () => getUserId(getState()) === getUserId(state);
    const token = getAccessToken(state);
    const read = joinReads(`${token} ${ApiUrls.PROMO_HISTORY}`);
    let hasArrived = false;
    try {
      const { data } = await getReferralHistory(token, getApiUrl(state));
      read.keep(data);
      // A list from before a code was applied may come after the one that has it.
      if (isSameCustomer() && !read.getNewer()) dispatch(setReferralHistory(data || {}));
      hasArrived = true;
    } catch (error) {
      captureMessage(`ERROR: ${ApiUrls.PROMO_HISTORY} response data not found.`, { error });
    }
    read.leave();
    // Also after a failure: the screen waits for this.
    if (isSameCustomer()) dispatch(setReferralHistoryFetchStatus(true));
    return hasArrived;
  };
