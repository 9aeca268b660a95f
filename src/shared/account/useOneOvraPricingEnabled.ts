import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectAccountConfigFeature, selectIsUserVuvClient } from '@/store/user/selectors';

/** Whether the customer has one price list for all product lines. The partner's clients have their own. */
export function useOneOvraPricingEnabled() {
  const { isSG } = useProductAndCountry();
  const isFeatureOn = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.ONE_OVRA_PRICING),
  );
  const isPartnerClient = useAppSelector(selectIsUserVuvClient);
  return isSG && isFeatureOn === true && !isPartnerClient;
}
