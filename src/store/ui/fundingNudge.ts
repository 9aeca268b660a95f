import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import type { RootState } from '@/store/rootReducer';
import {
  getIsAtKycCompleted,
  selectHasUserAddedFunds,
  selectUserFlag,
} from '@/store/user/selectors';

/** Whoever may trade but surely never paid in is reminded, where they left off. */
export const selectShowAtFundingNudge = (state: RootState) =>
  selectHasUserAddedFunds(state) === false &&
  getIsAtKycCompleted(state) &&
  selectUserFlag(state, UserFlags.LAST_VISITED_PRODUCT) === ProductEnum.ACTIVE_TRADING;
