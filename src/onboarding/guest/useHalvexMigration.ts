import { MetaFlags } from '@/constants/flags';
import { getFeatureFlagValue } from '@/services/device/clientInfoSlice';
import { useAppSelector } from '@/store/hooks';

/** While the accounts of the broker Halvex move into the app, the sign-up in Australia is closed. */
export const useHalvexMigration = () =>
  !useAppSelector((state) => getFeatureFlagValue(state, MetaFlags.ENABLE_AU_SIGNUP));
