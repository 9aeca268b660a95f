/*
 * Shows a portfolio's composition as a header above swipeable tabs. `useComposition` supplies the
 * tab routes along with the sorted lists, and this component keeps just the index of the open tab.
 * Each route's key selects its body from `scenes`, while the tab bar gets the same portfolio
 * details as the bodies plus the dashboard flag.
 */
import { useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { Header } from '@/ui/bars/Header';
import { TabView } from '@/ui/tabs/TabView';
import { PortfolioCardTabBar } from '@/wealth/information/composition/PortfolioCardTabBar';
import { useComposition } from '@/wealth/information/composition/useComposition';
import type { PortfolioDataParams } from '@/wealth/information/params';

import { BondsTab, CountryTab, ETFsTab, REITsTab, SectorTab, Top10Tab } from './CompositionTabs';

/** The composition page in the older design. */
export function CompositionPage(params: PortfolioDataParams) {
  const { portfolioType, scope, isThemeDark, insideDashboard } = params;
  const { caption } = useTranslations().composition_screen;
  const { routes, assetComposition, lastUpdatedDate, ...lists } = useComposition(params);
  const [index, setIndex] = useState(0);
  const tab = { portfolioType, scope, isThemeDark, lastUpdatedDate, assetComposition };
  // The keys here have to match the route keys from `useComposition`, since `renderScene` looks
  // bodies up by them. Building the elements on every render is cheap: a body's own code runs once
  // the tab view renders its element.
  const scenes = {
    etfs: <ETFsTab {...tab} etfSorted={lists.etfSorted} />,
    top: <Top10Tab {...tab} top10Sorted={lists.top10Sorted} />,
    sector: <SectorTab {...tab} sectorsSorted={lists.sectorsSorted} />,
    country: <CountryTab {...tab} countriesSorted={lists.countriesSorted} />,
    reits: <REITsTab {...tab} reitSorted={lists.reitSorted} />,
    bonds: <BondsTab {...tab} bondSorted={lists.bondSorted} />,
  };
  return (
    <>
      <Header title={caption} />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => scenes[route.key]}
        renderTabBar={(bar) => (
          <PortfolioCardTabBar
            tabProps={bar}
            isThemeDark={isThemeDark}
            scope={scope}
            parentComponentName="composition"
            portfolioType={portfolioType}
            insideDashboard={insideDashboard}
          />
        )}
      />
    </>
  );
}
