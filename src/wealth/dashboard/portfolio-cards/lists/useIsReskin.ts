import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';

/** The newer look of the cash list: its tabs, its guaranteed cards and its empty states. */
export const useIsReskin = () =>
  Boolean(useAppSelector((state) => selectAccountConfigFeature(state, MetaFlags.CM_CARDS_RESKIN)));
