import { bundles_intro } from '@/assets/images/at/bundles/bundles_intro';
import { BASKET_MINIMUMS, BUNDLE_ROUTE_KEY, SMART_BASKETS_ROUTE_KEY } from '@/constants/discover';
import { EXCHANGE_CURRENCY } from '@/constants/money';
import { ProductEnum } from '@/constants/products';
import { REGIONS } from '@/constants/regions';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { currencySign, formatNumberWithCommas } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { useTheme } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { useWalkthrough } from './useWalkthrough';
import { WalkthroughContent } from './WalkthroughContent';
import { PersonAtDesk, PriceTag, Report } from './walkthroughIcons';

export function SmartOrderWalkthroughScreen() {
  const { colors } = useTheme();
  return (
    <PageWrapper
      backgroundColor={colors.G01}
      edges={['left', 'right']}
      product={ProductEnum.ACTIVE_TRADING}
    >
      <SmartBasketWalkthroughContainer />
    </PageWrapper>
  );
}

function SmartBasketWalkthroughContainer() {
  const texts = useActTranslations().smart_basket_walkthrough;
  const { country, isAU } = useProductAndCountry();
  const { wasSeen, getStarted, close } = useWalkthrough(
    STORAGE_KEYS.SMART_ORDER_VISITED,
    isAU ? SMART_BASKETS_ROUTE_KEY : BUNDLE_ROUTE_KEY,
  );
  if (wasSeen) return null;
  const minimums = REGIONS[country].markets.map(
    (market) =>
      currencySign[EXCHANGE_CURRENCY[market]] + formatNumberWithCommas(BASKET_MINIMUMS[market]),
  );
  const amounts = [...new Set(minimums)].join(' / ');
  return (
    <WalkthroughContent
      title={texts.basket_title}
      description={texts.basket_description}
      image={bundles_intro}
      points={texts.intro_list.map((point) => interpolate(point, { amounts }))}
      icons={[PersonAtDesk, PriceTag, Report]}
      ctaText={texts.get_started_cta}
      onCrossPress={close}
      onGetStartedPress={getStarted}
    />
  );
}
