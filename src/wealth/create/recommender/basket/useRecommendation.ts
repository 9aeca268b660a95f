import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { getUserBasket } from '@/store/portfolio/basketThunks';
import type { AppThunk } from '@/store/types';
import { fetchAccountInfo } from '@/store/user/accountThunks';
import { fetchWealthKycDetails } from '@/store/user/kycThunks';
import { getKycDetails } from '@/store/user/onboardingSelectors';
import { toRecommenderChange } from '@/wealth/catalogue/store/basketEntries';
import {
  selectBasketId,
  selectIsAccountInfoLoaded,
} from '@/wealth/catalogue/store/basketSelectors';
import { getRecommenderData } from '@/wealth/catalogue/store/compositionSelectors';
import { updateRecommenderData } from '@/wealth/catalogue/store/requests';

/** The record of the onboarding comes first: it has what was recommended, and what the customer made of it. */
const fetchRecommendation = (): AppThunk => (dispatch, getState) => {
  dispatch(
    fetchWealthKycDetails(() => {
      const { userAllocatedBasket: own } = getKycDetails(getState());
      dispatch(
        updateRecommenderData(
          own?.length ? toRecommenderChange(own) : { resetToRecommendedAllocation: true },
        ),
      );
    }),
  );
};

/** Only the account says whether there is a basket. If there is, its id starts the load anew. */
const fetchUnlessBasket = (): AppThunk => (dispatch, getState) => {
  const goOn = () => {
    if (selectBasketId(getState()) === undefined) dispatch(fetchRecommendation());
  };
  if (selectIsAccountInfoLoaded(getState())) goOn();
  else dispatch(fetchAccountInfo(goOn));
};

/** The customer's basket where there is one, else the recommendation. `data` is null until it has come. */
export function useRecommendation() {
  const basketId = useAppSelector(selectBasketId);
  const stored = useAppSelector(getRecommenderData);
  const { isLoading, hasFailed, retry } = useStoreLoad(
    basketId === undefined ? fetchUnlessBasket() : getUserBasket(basketId),
    { key: basketId },
  );
  return { basketId, data: isLoading || hasFailed ? null : stored, hasFailed, retry };
}
