import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { PromotedBundles } from '@/trade/baskets-stories/baskets/carousels/PromotedBundles';
import { fetchSmartOrderBasketsV3 } from '@/trade/discover/store/discoverThunks';

/** Singapore's home promotes bundles. An offer that can't be loaded is left out. */
export function HomeBundles() {
  const { isSG } = useProductAndCountry();
  const portfolioId = useAppSelector(selectPortfolioId);
  useStoreLoad(fetchSmartOrderBasketsV3(), { key: portfolioId, isEnabled: isSG });
  return isSG && <PromotedBundles />;
}
