import { ProductEnum } from '@/constants/products';
import type { RootState } from '@/store/rootReducer';
import {
  getIsKycFlowCompleted,
  getKycDetails,
  selectOnboardingProduct,
} from '@/store/user/onboardingSelectors';
import { getIsAtKycCompleted } from '@/store/user/selectors';

/** Signed, and with no step left as far as we know. The first transfer comes after the contract. */
export function selectAwaitsReview(state: RootState, product: ProductEnum) {
  const { accountSetupStatus: steps = [] } = getKycDetails(state);
  const isSigned =
    product === ProductEnum.ACTIVE_TRADING ? getIsAtKycCompleted : getIsKycFlowCompleted;
  const isLoaded = steps.length > 0 && selectOnboardingProduct(state) === product;
  return isSigned(state) && isLoaded && steps.every(({ status }) => status !== 'ACTIVE');
}
