import { bundles_intro } from '@/assets/images/at/bundles/bundles_intro';
import { BUNDLE_ROUTE_KEY, SMART_BASKETS_ROUTE_KEY } from '@/constants/discover';
import { ProductEnum } from '@/constants/products';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { useActTranslations } from '@/localisation/context';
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
  const { isAU } = useProductAndCountry();
  const { wasSeen, getStarted, close } = useWalkthrough(
    STORAGE_KEYS.SMART_ORDER_VISITED,
    isAU ? SMART_BASKETS_ROUTE_KEY : BUNDLE_ROUTE_KEY,
  );
  if (wasSeen) return null;
  return (
    <WalkthroughContent
      title={texts.basket_title}
      description={texts.basket_description}
      image={bundles_intro}
      points={texts.intro_list}
      icons={[PersonAtDesk, PriceTag, Report]}
      ctaText={texts.get_started_cta}
      onCrossPress={close}
      onGetStartedPress={getStarted}
    />
  );
}
