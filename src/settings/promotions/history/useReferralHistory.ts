/*
 * Requests the referral history and reports loading or failure only while the store has nothing to
 * show. With data already held, the request runs unseen behind it.
 */
import { useLoad } from '@/app/request/useLoad';
import { getReferralHistoryDetails } from '@/store/account/referralThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUserReferralHistory } from '@/store/user/selectors';

/** The codes that the customer has applied, loaded anew behind what the store has of them. */
export function useReferralHistory() {
  const dispatch = useAppDispatch();
  const promoHistoryData = useAppSelector(getUserReferralHistory);
  const { userPromos, promoStatusDescription } = promoHistoryData;
  // The thunk's result decides the outcome: truthy calls done, falsy calls failed.
  const { isLoading, hasFailed, retry } = useLoad(async (done, failed) => {
    if (await dispatch(getReferralHistoryDetails())) done();
    else failed();
  });
  // Descriptions alone count as held, so a customer without codes sees the empty view during a
  // refresh, not the loader.
  const isMissing = !userPromos?.length && !promoStatusDescription;
  return {
    promoHistoryData,
    isLoading: isMissing && isLoading,
    hasFailed: isMissing && hasFailed,
    retry,
  };
}
