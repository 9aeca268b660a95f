import { useLoad } from '@/app/request/useLoad';
import { getReferralHistoryDetails } from '@/store/account/referralThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUserReferralHistory } from '@/store/user/selectors';

/** The codes that the customer has applied. They are fetched when nobody has done so yet. */
export function useReferralHistory() {
  const dispatch = useAppDispatch();
  const promoHistoryData = useAppSelector(getUserReferralHistory);
  const { userPromos, promoStatusDescription } = promoHistoryData;
  const { isLoading, hasFailed, retry } = useLoad(
    async (done, failed) => {
      if (await dispatch(getReferralHistoryDetails())) done();
      else failed();
    },
    { isEnabled: !userPromos?.length && !promoStatusDescription },
  );
  return { promoHistoryData, isLoading, hasFailed, retry };
}
