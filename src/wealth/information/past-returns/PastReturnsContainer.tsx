/*
 * Places the three tabs of past returns in a wrapper with a shared title and a back button, and
 * logs each tab change it is told of. The bodies come from PastReturnsTab, inside a container that
 * gets the wrapper's scene props and the tab's key.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';
import { spacing } from '@/ui/theme/tokens';
import type { PortfolioDataParams } from '@/wealth/information/params';
import { logPortfolioDataEvent } from '@/wealth/information/popup/shared/logPortfolioDataEvent';
import { usePortfolioDataParams } from '@/wealth/information/usePortfolioDataParams';

import { FUNDS_TAB, PastReturnsTab } from './PastReturnsTab';
import { PastReturnsTabContainer } from './PastReturnsTabContainer';
import { returnsConfig } from './returnsConfig';
import { useReturnsRoutes } from './useReturnsRoutes';

/**
 * Names for the log, not for the screen, so they are not translated. They are found by index and
 * must follow the order of the routes below.
 */
const TAB_NAMES = ['Chart', 'Trailing', 'Funds'];

/** Chart, trailing returns and the returns of each fund, under one collapsing header. */
export function PastReturnsContainer(params: PortfolioDataParams) {
  const { portfolioType, scope, riskSelected, insideDashboard } = usePortfolioDataParams(params);
  const texts = useTranslations().select_portfolio_popup_tabs;
  const routes = useReturnsRoutes(returnsConfig(portfolioType)?.showBenchmarkInChart);
  // Index 1 gives the event past_returns_trailing_tab_click with the text "Trailing tab clicked
  // successfully".
  const logTab = (index: number) =>
    logPortfolioDataEvent(
      scope,
      portfolioType,
      `past_returns_${TAB_NAMES[index]?.toLowerCase()}_tab_click`,
      `${TAB_NAMES[index]} tab clicked successfully`,
      insideDashboard,
    );
  return (
    <BrandTabWrapper
      showBackButton
      title={texts.past_returns}
      routes={[...routes, { key: FUNDS_TAB, title: texts.funds }]}
      onTabIndexChange={logTab}
      renderScene={({ route, ...scene }) => (
        <PastReturnsTabContainer {...scene} tabKey={route.key}>
          <View style={{ paddingTop: spacing.s4 }}>
            <PastReturnsTab {...{ route, portfolioType, scope }} downsideRisk={riskSelected} />
          </View>
        </PastReturnsTabContainer>
      )}
    />
  );
}
