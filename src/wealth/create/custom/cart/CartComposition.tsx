import { useStoreLoad } from '@/app/request/useStoreLoad';
import { defaultPortfolioData } from '@/constants/portfolios';
import { useAppSelector } from '@/store/hooks';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { fetchCustomData } from '@/wealth/catalogue/store/requests';
import { getPlaceholderRisk } from '@/wealth/catalogue/store/selectors';
import { RowsSkeleton } from '@/wealth/create/custom/RowsSkeleton';
import { CompositionCard } from '@/wealth/information/composition/CompositionCard';

import { findBrokenRule, toShares } from './rules';
import { CART, selectCart, selectCustomType } from './selectors';

/** What the ETFs of the cart hold together, once their shares add up. */
export function CartComposition() {
  const cart = useAppSelector(selectCart);
  const risk = useAppSelector((state) => getPlaceholderRisk(state, selectCustomType(state)));
  const isComplete = !findBrokenRule(cart);
  const { isLoading, hasFailed, retry } = useStoreLoad(fetchCustomData(CART.portfolioType), {
    key: JSON.stringify(toShares(cart)),
    isEnabled: isComplete,
  });

  // Until the answer has come, the store holds the figures of the mix before.
  if (!isComplete) return null;
  if (isLoading) return <RowsSkeleton rows={1} height={240} />;
  if (hasFailed) return <LoadFailed compact onRetry={retry} />;
  return <CompositionCard {...CART} downsideRisk={risk ?? defaultPortfolioData.riskSelected} />;
}
