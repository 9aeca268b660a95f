/*
 * Opens the page of gainers and losers from its route parameters. Lists that were handed over go
 * straight to TopMoversSection; otherwise FirstMarket loads the discover data of one market and
 * builds the same shape from it.
 */
import { useParams } from '@/app/navigation/useParams';
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getEnabledExchanges } from '@/store/user/selectors';
import { useDiscoverData } from '@/trade/discover/useDiscoverData';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { NoMovers } from './NoMovers';
import { TopMoversSection } from './TopMoversSection';

/** All of a market's gainers and losers. */
export function TopMoversScreen() {
  const { stocks, currentIndex } = useParams(ActRoutes.TOP_MOVERS_SCREEN);
  // Number() takes 1 and '1' alike. Anything else, such as '2' or a missing value, opens the first
  // tab.
  const index = Number(currentIndex) === 1 ? 1 : 0;
  // The key remounts the section for another index, since the section takes `currentIndex` only as
  // its initial state.
  return (
    <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING}>
      {/* A link can bring only texts. */}
      {typeof stocks === 'object' ? (
        <TopMoversSection key={index} stocks={stocks} currentIndex={index} />
      ) : (
        <FirstMarket currentIndex={index} />
      )}
    </ProductContextWrapper>
  );
}

function FirstMarket({ currentIndex }: { currentIndex: number }) {
  const { top_movers_caption } = useActTranslations().top_movers_screen;
  const exchange = useAppSelector(getEnabledExchanges)[0]?.value ?? ExchangeEnum.US;
  const { data, ...load } = useDiscoverData(exchange);
  // Without data, the rest of the load's state lets NoMovers choose between loader, failure and
  // empty text. Once there is data, that state is no longer shown.
  if (!data)
    return (
      <AnimatedBarWrapper showBackButton title={top_movers_caption}>
        <NoMovers load={load} />
      </AnimatedBarWrapper>
    );
  // Taken by position: the first entry is skipped, the second holds the gainers and the third the
  // losers.
  const [, topGainers, topLosers] = data.topMovers;
  return <TopMoversSection stocks={{ topGainers, topLosers }} currentIndex={currentIndex} />;
}
