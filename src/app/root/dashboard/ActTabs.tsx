import { type ComponentType, memo, useState } from 'react';

import { withErrorBoundary } from '@/app/errors/ErrorBoundaryWrapper';
import { SideSections } from '@/app/errors/LeaveOutBroken';
import { loadArea } from '@/app/navigation/loadArea';
import { screenOf } from '@/app/navigation/screenOf';
import { withServiceDownWrapper } from '@/app/product/ServiceDownWrapper';
import { useInitialiseProductContext } from '@/app/product/useInitialiseProductContext';
import { MetaFlags } from '@/constants/flags';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { loadGoals } from '@/goals-kids/load';
import { DRAWER_EVENTS } from '@/home/menu/drawerEvents';
import { PollProductTypeEnum } from '@/home/polls/constants';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature, selectIsAccountKnown } from '@/store/user/selectors';
import { loadTrade } from '@/trade/load';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { addPackage } from '@/ui/testIds';

import { besideHome, fromHome, SETTLING_TIME } from './home';
import { tabIcons } from './icons';
import { type Tab, TabSet } from './TabSet';
import { ProductSwitch } from './WealthToATSwitchLoader';

/** The menu has help, whatever is down. */
const pageOf = (Page: ComponentType) => withServiceDownWrapper(Page, ProductEnum.ACTIVE_TRADING);

const Home = pageOf(fromHome((home) => home.ActHomeScreen));
const Menu = fromHome((home) => home.MenuScreen);
const PollPopups = besideHome((home) => home.PollPopups);

// Two tabs load with the brokerage's own screens.
const Discover = pageOf(screenOf(loadTrade, 'DiscoverScreen').screen);
const Watchlist = pageOf(screenOf(loadTrade, 'WatchlistScreen').screen);
const Goals = pageOf(screenOf(loadGoals, 'GoalsScreen').screen);

/** Only this tab set knows these two by a route. */
const GOALS_TAB = 'ActGoalsTab';
const MENU_TAB = 'ActMenuTab';

const testIds = addPackage({
  HOME_TAB: 'act_home_tab',
  DISCOVER_TAB: 'act_discover_tab',
  WATCHLIST_TAB: 'act_watchlist_tab',
  GOALS_TAB: 'act_goals_tab',
  MENU_TAB: 'act_menu_tab',
});

function ActTabs() {
  useInitialiseProductContext(ProductEnum.ACTIVE_TRADING);
  const [tabBarVisible, setTabBarVisible] = useState(true);
  const texts = useTranslations().bottom_tabs;
  const hasNoGoals = useAppSelector(
    (state) =>
      selectIsAccountKnown(state) &&
      !selectAccountConfigFeature(state, MetaFlags.GOAL_BASED_INVESTING),
  );
  // The next press may well open a security.
  useTimeout(() => void loadArea(loadTrade), SETTLING_TIME);
  const tabs: Tab[] = [
    {
      route: ActRoutes.TAB_HOME,
      label: texts.home_label,
      testID: testIds.HOME_TAB,
      icon: tabIcons.home,
      screen: Home,
    },
    {
      route: ActRoutes.DISCOVER,
      label: texts.discover_label,
      testID: testIds.DISCOVER_TAB,
      icon: tabIcons.discover,
      screen: Discover,
      onOpen: () => startTransaction(SENTRY_TRANSACTIONS.TRADE_DISCOVER, true),
    },
    {
      route: ActRoutes.WATCHLIST,
      label: texts.watchlist_label,
      testID: testIds.WATCHLIST_TAB,
      icon: tabIcons.watchlist,
      screen: Watchlist,
    },
    {
      route: GOALS_TAB,
      label: texts.goals_label,
      testID: testIds.GOALS_TAB,
      icon: tabIcons.goal,
      screen: Goals,
    },
    {
      route: MENU_TAB,
      label: texts.menu_label,
      testID: testIds.MENU_TAB,
      icon: tabIcons.hamburger,
      screen: Menu,
      onPress: () => logAnalytics(DRAWER_EVENTS.screen_loads()),
    },
  ];
  return (
    <>
      <TabSet
        tabs={tabs.filter(({ route }) => !(hasNoGoals && route === GOALS_TAB))}
        tabBarVisible={tabBarVisible}
      />
      <ProductSwitch />
      <SideSections>
        <PollPopups
          product={PollProductTypeEnum.ACTIVE_TRADING}
          setTabBarVisible={setTabBarVisible}
        />
      </SideSections>
    </>
  );
}

/** The brokerage: Australia's home, and inside Singapore's brokerage tab. */
export const TabScreensWrapper = memo(withErrorBoundary(ActTabs));
