import { useAppSelector } from '@/store/hooks';
import {
  getIsAtKycCompleted,
  getIsAtOnboardingCompleted,
  selectIsTradeBlocked,
} from '@/store/user/selectors';

/** Whether the brokerage account is far enough, and in good enough standing, to look at contracts. */
export const useOptionsAllowed = () =>
  useAppSelector(
    (state) =>
      getIsAtOnboardingCompleted(state) &&
      getIsAtKycCompleted(state) &&
      !selectIsTradeBlocked(state),
  );
