import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectAccountConfigFeature } from '@/store/user/selectors';

/** Options are offered in Singapore only, and there to accounts that have the feature. */
export function useOptionsEnabled() {
  const { isSG } = useProductAndCountry();
  const hasFeature = useAppSelector((state) =>
    Boolean(selectAccountConfigFeature(state, MetaFlags.US_OPTIONS)),
  );
  return isSG && hasFeature;
}
