import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { selectAccountConfigFeature } from '@/store/user/selectors';

/** Whether the account may trade less than a board lot. */
export const selectOddLotsEnabled = (state: RootState) =>
  Boolean(selectAccountConfigFeature(state, MetaFlags.ODD_LOT_SUPPORT));

export const useOddsLotsEnabled = () => useAppSelector(selectOddLotsEnabled);
