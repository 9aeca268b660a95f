import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';

/** Whether this account may build bundles of its own. */
export const useCustomBundlesEnabled = () =>
  useAppSelector((state) => Boolean(selectAccountConfigFeature(state, MetaFlags.DIY_BUNDLES)));
