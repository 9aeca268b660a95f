/*
 * Chooses by a feature gate between tabs with one TopMoversTab for each market and the single
 * AllTopMovers list. The route's parameters are first matched against the known markets and
 * categories, and only a match is passed on.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { MoverCategories } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useIsMoverCategoriesEnabled } from '@/shared/account/featureGates';
import { useMarkets } from '@/trade/discover/useMarkets';
import { BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';

import { AllTopMovers } from './AllTopMovers';
import { TopMoversTab } from './TopMoversTab';

/** Today's movers: market by market where the customer has the categories, else in one list. */
export function TopMoversContainer() {
  const navigation = useAppNavigation();
  const params = useParams(ActRoutes.DAILY_TOP_MOVERS);
  const { top_movers_caption } = useActTranslations().top_movers_screen;
  const hasCategories = useIsMoverCategoriesEnabled();
  const markets = useMarkets();
  // A link can name anything.
  const asked = markets.findIndex(({ value }) => value === params.exchange);
  const category = Object.values(MoverCategories).find((one) => one === params.category);
  // Without a match `asked` is -1, `markets[-1]` is undefined and the list starts unfiltered. The
  // key remounts the list when another market is asked for, as it reads `exchange` only on
  // mounting.
  if (!hasCategories) return <AllTopMovers key={asked} exchange={markets[asked]?.value} />;

  // Tabs need a real index, so -1 becomes 0. Only this first tab gets the asked category; the
  // others start with their own default.
  const first = Math.max(asked, 0);
  return (
    <BrandTabWrapper
      key={`${first}:${category}`}
      showBackButton
      title={top_movers_caption}
      routes={markets.map(({ value, label }) => ({ key: value, title: label }))}
      initialIndex={first}
      onBackPress={navigation.goBack}
      renderScene={(scene) => (
        <TopMoversTab
          {...scene}
          exchange={scene.route.key}
          initialCategory={scene.route.key === markets[first]?.value ? category : undefined}
        />
      )}
    />
  );
}
