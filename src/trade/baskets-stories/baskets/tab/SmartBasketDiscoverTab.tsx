import { memo, useEffect } from 'react';
import { View } from 'react-native';

import { BUNDLE_TYPE } from '@/constants/discover';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { BUNDLE_TAB_ANALYTICS, SMART_ORDER_TAB_ANALYTICS } from '@/services/analytics/tradeBaskets';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { BasketCarousel } from '@/trade/baskets-stories/baskets/carousels/BasketCarousel';
import { PopularBasketCard } from '@/trade/baskets-stories/baskets/carousels/BasketTile';
import { useCustomBundlesEnabled } from '@/trade/baskets-stories/bundles/useCustomBundlesEnabled';
import { type CashbackPercentage, hasCashback } from '@/trade/baskets-stories/store/cashback';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';
import { Loader } from '@/ui/feedback/Loader';
import { SectionTabs } from '@/ui/tabs/SectionTabs';
import { SegmentTabBar } from '@/ui/tabs/SegmentTabBar';
import { addPackage } from '@/ui/testIds';
import { SectionTitle } from '@/ui/text/SectionTitle';
import { makeStyles } from '@/ui/theme/useTheme';

import { BasketList } from './BasketList';
import { BasketShortBanner } from './BasketShortBanner';
import { CustomBasketEmptyView } from './CustomBasketEmptyView';
import { FirstVisitIntro } from './FirstVisitIntro';

const testIds = addPackage({
  CONTAINER: 'smart_orders_tab_container',
  BANNER: 'smart_orders_banner',
  OVRA_BUNDLES_TAB: 'ovra_bundles_tab',
  DIY_BUNDLES_TAB: 'diy_bundles_tab',
});

interface SmartBasketDiscoverTabProps {
  /** Ready-made baskets and the customer's bundles; missing until they have arrived. */
  basketList?: readonly SmartBasket[] | null;
  cashbackPercentage?: CashbackPercentage;
  /** One of `BUNDLE_TYPE` */
  defaultBundleTab?: string;
}

/** Discover's tab of all that is bought with one order. */
export const SmartBasketDiscoverTab = memo(function SmartBasketDiscoverTab({
  basketList,
  cashbackPercentage,
  defaultBundleTab,
}: SmartBasketDiscoverTabProps) {
  const styles = useStyles();
  const texts = useActTranslations().smart_order_screen;
  const { isAU } = useProductAndCountry();
  const canBuild = useCustomBundlesEnabled();
  useEffect(() => {
    logAnalytics((isAU ? SMART_ORDER_TAB_ANALYTICS : BUNDLE_TAB_ANALYTICS).screenLoad());
  }, [isAU]);
  if (!basketList) return <Loader />;

  const logPress = ({ basketDisplayString: name, isDiy }: SmartBasket) =>
    logAnalytics(
      isAU
        ? SMART_ORDER_TAB_ANALYTICS.basketClick(name)
        : BUNDLE_TAB_ANALYTICS.allBundleClick(name, isDiy ? BUNDLE_TYPE.DIY : BUNDLE_TYPE.OVRA),
    );
  const readyMade = (
    <ReadyMadeBaskets
      baskets={basketList.filter(({ isDiy }) => !isDiy)}
      cashbackPercentage={cashbackPercentage}
      onPress={logPress}
    />
  );
  const own = <OwnBundles baskets={basketList.filter(({ isDiy }) => isDiy)} onPress={logPress} />;

  return (
    <View testID={testIds.CONTAINER} style={styles.tab}>
      {canBuild ? (
        <SectionTabs
          key={defaultBundleTab}
          routes={[
            { key: BUNDLE_TYPE.OVRA, title: texts.all_baskets_tab },
            { key: BUNDLE_TYPE.DIY, title: texts.my_bundles_tab },
          ]}
          initialIndex={defaultBundleTab === BUNDLE_TYPE.DIY ? 1 : 0}
          renderTabBar={(bar) => <SegmentTabBar {...bar} style={styles.bar} />}
          renderScene={({ key }) =>
            key === BUNDLE_TYPE.DIY ? (
              own
            ) : (
              <>
                {readyMade}
                {/* Not over the page of their own: it says the same while there are none. */}
                {!basketList.some(({ isDiy }) => isDiy) && <FirstVisitIntro />}
              </>
            )
          }
        />
      ) : (
        readyMade
      )}
    </View>
  );
});

interface SceneProps {
  baskets: readonly SmartBasket[];
  onPress: (basket: SmartBasket) => void;
}

function ReadyMadeBaskets({
  baskets,
  cashbackPercentage,
  onPress,
}: SceneProps & { cashbackPercentage?: CashbackPercentage }) {
  const styles = useStyles();
  const { home_screen, smart_order_screen: texts } = useActTranslations();
  const popular = baskets.filter(({ isPopular }) => isPopular);
  return (
    <View testID={testIds.OVRA_BUNDLES_TAB}>
      <BasketShortBanner
        title={
          hasCashback(cashbackPercentage)
            ? interpolate(texts.banner_title, { percentage: cashbackPercentage })
            : texts.plain_banner_title
        }
        showPricingModal
        cashbackPercentage={cashbackPercentage}
        testID={testIds.BANNER}
        style={styles.banner}
      />
      {popular.length > 1 && (
        <View style={styles.section}>
          <SectionTitle>{home_screen.popular_baskets_title}</SectionTitle>
          <BasketCarousel baskets={popular} Card={PopularBasketCard} />
        </View>
      )}
      {baskets.length > 0 && (
        <View style={styles.listTitle}>
          <SectionTitle>{texts.list_title}</SectionTitle>
        </View>
      )}
      <BasketList baskets={baskets} onPress={onPress} />
    </View>
  );
}

const OwnBundles = (list: SceneProps) => (
  <View testID={testIds.DIY_BUNDLES_TAB}>
    {list.baskets.length > 0 ? (
      <BasketList {...list} showBuildBundleCta />
    ) : (
      <CustomBasketEmptyView />
    )}
  </View>
);

const useStyles = makeStyles(({ spacing }) => ({
  tab: { paddingTop: spacing.s3 },
  bar: { marginVertical: spacing.s1 },
  banner: { marginTop: spacing.s3 },
  section: { marginTop: spacing.s6 },
  /** The first card brings a gap of its own. */
  listTitle: { marginTop: spacing.s5, marginBottom: -spacing.s3 },
}));
