/*
 * Works out which tabs are offered, which one is shown and what a switch sets off. A choice comes
 * from the route's exchange parameter or from a press, and both end in the chosen state. The route
 * also keeps a defaultTab, which tells baskets from markets where baskets come first.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { BUNDLE_ROUTE_KEY, SMART_BASKETS_ROUTE_KEY } from '@/constants/discover';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DISCOVER_WITH_LOGO_EVENTS } from '@/services/analytics/tradeDiscover';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useUcitsEnabled } from '@/shared/account/featureGates';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { useMarkets } from '@/trade/discover/useMarkets';

import { type DiscoverTab, findTabIndex, isBasketsKey, MARKETS } from './discoverTabs';

/** What the first switch to a tab leads through. Each sets its own flag. */
const intros = [
  {
    tab: ExchangeEnum.UCITS,
    flag: STORAGE_KEYS.UCITS_INTRO_VISITED,
    route: ActRoutes.UCITS_WALKTHROUGH,
  },
  {
    tab: SMART_BASKETS_ROUTE_KEY,
    flag: STORAGE_KEYS.SMART_ORDER_VISITED,
    route: ActRoutes.SMART_ORDER_WALKTHROUGH,
  },
  { tab: ExchangeEnum.HK, flag: STORAGE_KEYS.HKEX_INTRO_SEEN, route: ActRoutes.HKEX_INTRO },
] as const;

/**
 * The order counts, because tabs are addressed by index. With an account and UCITS enabled, AU
 * gets baskets, markets, UCITS; elsewhere it is markets, UCITS, bundles.
 */
function useOfferedTabs(): DiscoverTab[] {
  const texts = useActTranslations().discover_screen;
  const { isAU } = useProductAndCountry();
  const hasUcits = useUcitsEnabled();
  // Baskets are listed for an account only.
  const hasBaskets = useAppSelector(selectPortfolioId) !== '';
  const markets = useMarkets();
  const tabs: (DiscoverTab | false)[] = [
    hasBaskets && isAU && { key: SMART_BASKETS_ROUTE_KEY, title: texts.smart_baskets_tab },
    ...markets.map(({ value, label }) => ({ key: value, title: label })),
    hasUcits && { key: ExchangeEnum.UCITS, title: texts.ucits_tab },
    hasBaskets && !isAU && { key: BUNDLE_ROUTE_KEY, title: texts.bundles_tab },
  ];
  // Conditions that fail leave false behind; dropping it keeps the indexes without gaps.
  return tabs.filter((tab) => tab !== false);
}

/** Discover's tabs, and which of them the customer or the route has chosen. */
export function useDiscoverTabs() {
  const navigation = useAppNavigation();
  const { setParams } = useNavigation<{ setParams: (params: object) => void }>();
  const { exchange, defaultTab } = useParams(ActRoutes.DISCOVER);
  const { isAU } = useProductAndCountry();
  const tabs = useOfferedTabs();
  const [chosen, setChosen] = useState<string>();
  // Setting state during render makes React render again at once. The comparison ends the
  // repetition, since nothing is set when both are equal.
  if (exchange !== undefined && exchange !== chosen) setChosen(exchange);

  // Going back to a screen keeps its parameters: left there, this one would hold over every later wish.
  useEffect(() => {
    // By now the render has copied the value into chosen, so clearing the parameter doesn't lose
    // the tab. The effect then runs again with undefined and does nothing.
    if (exchange !== undefined)
      setParams({ exchange: undefined, defaultTab: getDefaultTab(exchange, isAU) });
  }, [exchange, isAU, setParams]);

  const handleTabIndexChange = (index: number) => {
    const tab = tabs[index];
    // An index outside the offered tabs changes nothing and logs nothing.
    if (!tab) return;
    setChosen(tab.key);
    setParams({
      defaultTab: getDefaultTab(tab.key, isAU),
      defaultBundleTab: undefined,
      investmentPeriod: undefined,
    });
    const intro = intros.find((one) => one.tab === tab.key);
    // The flag is only read here, so the tab keeps leading to its introduction until that has set
    // it. The tab has been chosen before this, ready for the return.
    if (intro && !keyValueStorage.getBoolean(intro.flag)) navigation.navigate(intro.route);
    logAnalytics(DISCOVER_WITH_LOGO_EVENTS.exchangeTabClick(tab.title));
  };
  return {
    tabs,
    index: findTabIndex(tabs, { exchange, defaultTab, chosen }),
    handleTabIndexChange,
  };
}

/** Where the baskets come first, the route remembers whether they or a market were shown. */
function getDefaultTab(key: string, areBasketsFirst: boolean) {
  // Undefined clears the parameter. With baskets first, a market such as HK gives MARKETS.
  if (!areBasketsFirst) return undefined;
  return isBasketsKey(key) ? SMART_BASKETS_ROUTE_KEY : MARKETS;
}
