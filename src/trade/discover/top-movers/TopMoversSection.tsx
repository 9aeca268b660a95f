/*
 * Draws gainers and losers under two tabs from lists that the caller passes in; it loads and sorts
 * nothing itself, so rows keep their given order. `limit` decides the shape: without it a full
 * page with a back button, with it a section whose rows are cut. Both shapes share `renderList`
 * and report a change of tab to `handleIndexChange`, which keeps the index state that the page and
 * the view-all button rely on.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { TOP_MOVERS_TAB, type TopMoversTabKey } from '@/constants/discover';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { TOP_MOVERS_SECTION_EVENTS as EVENTS } from '@/services/analytics/tradeDiscover';
import { ViewAllCta } from '@/ui/press/ViewAllCta';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { type BrandSceneProps, BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';
import { SectionTabs } from '@/ui/tabs/SectionTabs';
import { TopMoversTabBar } from '@/ui/tabs/TopMoversTabBar';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { addPackage } from '@/ui/testIds';
import { SectionTitle } from '@/ui/text/SectionTitle';
import { makeStyles } from '@/ui/theme/useTheme';

import { ColumnCaptions } from './ColumnCaptions';
import { type Mover, MoverCard } from './MoverCard';
import { NoMovers } from './NoMovers';
import { useListStyle } from './useListStyle';

const testIDs = addPackage({ VIEW_MORE_BTN: 'top_movers_view_more_btn' });

const { TOP_GAINERS, TOP_LOSERS } = TOP_MOVERS_TAB;

/**
 * A tab may be missing, and so may its stocks; `renderList` reads either as an empty list.
 */
export type MoversByTab = Partial<Record<TopMoversTabKey, { stocks?: readonly Mover[] }>>;

interface TopMoversSectionProps {
  stocks: MoversByTab;
  /** The tab that is shown first. */
  currentIndex?: number;
  /** With it, a section of a page; without, the whole page. */
  limit?: number;
  title?: string;
  testID?: string;
}

/** A market's gainers and losers. */
export function TopMoversSection({
  stocks,
  currentIndex = 0,
  limit,
  title,
  testID,
}: TopMoversSectionProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().top_movers_screen;
  // Seeded once from the prop, so a caller that wants another tab opened later has to remount the
  // section.
  const [index, setIndex] = useState(currentIndex);
  // The order is relied on elsewhere: `handleIndexChange` takes 0 for gainers and the rest for
  // losers, and `currentIndex` counts the same way.
  const routes = [
    { key: TOP_GAINERS, title: texts.gainers_tab },
    { key: TOP_LOSERS, title: texts.losers_tab },
  ];
  // The title, not the limit, decides which screen the cards name as their source.
  const sourceScreen = title ? ActRoutes.DISCOVER : ActRoutes.TOP_MOVERS_SCREEN;

  const handleIndexChange = (next: number) => {
    // A repeated report of the current tab ends here, so it is not logged as a change.
    if (next === index) return;
    setIndex(next);
    logAnalytics(EVENTS.tabChange(next === 0 ? TOP_GAINERS : TOP_LOSERS));
  };
  const handleViewMore = (tab: TopMoversTabKey) => {
    logAnalytics(EVENTS.viewMoreClick(tab));
    // Hands over the whole lists, not the cut ones, so the page can show them without a load, and
    // the index, so it opens on the same tab.
    navigation.navigate(ActRoutes.TOP_MOVERS_SCREEN, { stocks, currentIndex: index });
  };
  const renderList = (tab: TopMoversTabKey) => {
    const list = stocks[tab]?.stocks ?? [];
    // Each tab has empty texts of its own, which take the place of the general ones in NoMovers.
    if (list.length === 0) return <NoMovers {...texts.empty_tabs[tab]} />;
    // With `limit` undefined, `slice` returns the whole list, so one path serves page and section.
    // With a limit of 3, three stocks are all shown without a button; a fourth is left out and
    // brings the button.
    return (
      <>
        {limit === undefined && <ColumnCaptions />}
        {list.slice(0, limit).map((stock, position) => (
          <Fragment key={getStockId(stock)}>
            {position > 0 && <ZUIDivider color="B05" />}
            <MoverCard
              stock={stock}
              sourceScreen={sourceScreen}
              onPress={() => logAnalytics(EVENTS.stockCardPress(tab, stock.ticker, stock.country))}
            />
          </Fragment>
        ))}
        {limit !== undefined && list.length > limit && (
          <ViewAllCta testID={testIDs.VIEW_MORE_BTN} onPress={() => handleViewMore(tab)} />
        )}
      </>
    );
  };

  // Rows are built only for the scene whose key matches the tab at `index`; another mounted scene
  // stays an empty scroll view. The page must therefore report tab changes to `handleIndexChange`,
  // or the newly opened tab would have no rows.
  if (limit === undefined)
    return (
      <BrandTabWrapper
        showBackButton
        title={texts.top_movers_caption}
        routes={routes}
        initialIndex={currentIndex}
        testID={testID}
        onBackPress={navigation.goBack}
        onTabIndexChange={handleIndexChange}
        renderScene={(scene) => (
          <FullScene scene={scene}>
            {scene.route.key === routes[index]?.key && renderList(scene.route.key)}
          </FullScene>
        )}
      />
    );
  // `indexOf` compares by identity, so the tab bar has to hand back the very objects of `routes`.
  return (
    <View testID={testID}>
      {title !== undefined && <SectionTitle variant="Label2-Wide">{title}</SectionTitle>}
      <SectionTabs
        routes={routes}
        initialIndex={currentIndex}
        renderTabBar={(bar) => (
          <TopMoversTabBar
            {...bar}
            variant="underline"
            containerBackground={styles.bar}
            onTabPress={({ route }) => handleIndexChange(routes.indexOf(route))}
          />
        )}
        renderScene={({ key }) => <View style={styles.list}>{renderList(key)}</View>}
      />
    </View>
  );
}

/**
 * A component of its own because its hooks have to run for each scene, which they could not do
 * inside the `renderScene` callback.
 */
function FullScene({ scene, children }: { scene: BrandSceneProps; children: ReactNode }) {
  const list = useTabScene(scene);
  const content = useListStyle(scene.paddingTop);
  return (
    <Animated.ScrollView {...list} contentContainerStyle={content}>
      {children}
    </Animated.ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  bar: { marginLeft: spacing.s2 },
  list: { paddingHorizontal: spacing.s4 },
}));
