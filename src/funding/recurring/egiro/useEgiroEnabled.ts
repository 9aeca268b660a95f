import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { getFeatures } from '@/store/user/selectors';

export function useEgiroEnabled() {
  const features = useAppSelector(getFeatures);
  return {
    isEgiroEnabled: Boolean(features?.[MetaFlags.EGIRO]),
    isEgiroMultipleBanksEnabled: Boolean(features?.[MetaFlags.MULTIPLE_EGIRO_BANKS]),
  };
}
