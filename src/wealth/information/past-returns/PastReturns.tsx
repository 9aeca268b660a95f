/*
 * Builds a page of three tabs, chart, trailing returns and funds, on a controlled tab view. This
 * component adds icons, the tab bar and the scrolling; what a tab shows is left to PastReturnsTab,
 * which goes by the route's key.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { ProductEnum } from '@/constants/products';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as chartLine } from '@/forms-charts/icons/phosphor/chart-line';
import { regular as listBullets } from '@/forms-charts/icons/phosphor/list-bullets';
import { regular as table } from '@/forms-charts/icons/phosphor/table';
import { useTranslations } from '@/localisation/context';
import { TabView } from '@/ui/tabs/TabView';
import { useFrame } from '@/ui/theme/device';
import { spacing } from '@/ui/theme/tokens';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';
import { PortfolioCardTabBar } from '@/wealth/information/composition/PortfolioCardTabBar';
import type { PortfolioDataParams } from '@/wealth/information/params';
import { usePortfolioDataParams } from '@/wealth/information/usePortfolioDataParams';

import { FUNDS_TAB, PastReturnsTab } from './PastReturnsTab';
import { returnsConfig } from './returnsConfig';
import { useReturnsRoutes } from './useReturnsRoutes';

/**
 * The icons are created once for the module. Created during a render, they would be new component
 * types each time, and React would mount them afresh.
 */
const ChartIcon = createIcon(chartLine, phosphor);
const TrailingIcon = createIcon(listBullets, phosphor);
const FundsIcon = createIcon(table, phosphor);

/** The older page, with an icon for each tab. */
export function PastReturns(params: PortfolioDataParams) {
  // The selected risk goes on to the tab body under the name downsideRisk.
  const { portfolioType, scope, riskSelected, insideDashboard, isThemeDark } =
    usePortfolioDataParams(params);
  const texts = useTranslations().select_portfolio_popup_tabs;
  const { width } = useFrame();
  // The tab view keeps no index of its own, so a tab change shows only once onIndexChange has
  // written it here.
  const [index, setIndex] = useState(0);
  // Taken apart by position: the chart must come first and the trailing returns second, or the
  // icons would change places.
  const [chart, trailing] = useReturnsRoutes(returnsConfig(portfolioType)?.showBenchmarkInChart);
  // The bar divides the frame's width by the length of this list, so a width of 390 gives three
  // tabs of 130. Another route would narrow them without further changes.
  const routes = [
    { ...chart, icon: ChartIcon },
    { ...trailing, icon: TrailingIcon },
    { key: FUNDS_TAB, title: texts.funds, icon: FundsIcon },
  ];
  return (
    <PageWrapper product={ProductEnum.WEALTH} title={texts.past_returns}>
      <TabView
        lazy
        lazyPreloadDistance={1}
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderTabBar={(tabProps) => (
          <PortfolioCardTabBar
            {...{ tabProps, scope, portfolioType, insideDashboard, isThemeDark }}
            parentComponentName="past_returns"
            customWidth={width / routes.length}
          />
        )}
        renderScene={({ route }) => (
          <ScrollView contentContainerStyle={{ padding: spacing.s4 }}>
            <PastReturnsTab {...{ route, portfolioType, scope }} downsideRisk={riskSelected} />
          </ScrollView>
        )}
      />
    </PageWrapper>
  );
}
