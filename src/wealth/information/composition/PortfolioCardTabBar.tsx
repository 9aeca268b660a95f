import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import type { TabStripProps } from '@/ui/tabs/TabStrip';
import { theme } from '@/ui/theme/appTheme';
import { darkTheme, lightTheme } from '@/ui/theme/useTheme';
import { logPortfolioDataEvent } from '@/wealth/information/popup/shared/logPortfolioDataEvent';
import { TransparentTabBar } from '@/wealth/information/popup/TransparentTabBar';
import { type PortfolioDataScope, SCOPES } from '@/wealth/information/scopes';

export interface IconTabRoute {
  key: string;
  title: string;
  icon: IconComponent;
}

interface PortfolioCardTabBarProps<Route extends IconTabRoute> {
  /** What the tab view gives its bar. They hold over the bar's own settings. */
  tabProps: TabStripProps<Route>;
  isThemeDark?: boolean;
  scope?: PortfolioDataScope;
  /** Begins the action of the tabs' event. */
  parentComponentName: string;
  portfolioType: string;
  insideDashboard?: boolean;
  /** Of every tab; without it each is as wide as its label. */
  customWidth?: number;
}

/** The tabs of the older pages about a portfolio's data, each an icon over its title. */
export function PortfolioCardTabBar<Route extends IconTabRoute>({
  tabProps,
  isThemeDark,
  scope,
  parentComponentName,
  portfolioType,
  insideDashboard,
  customWidth,
}: PortfolioCardTabBarProps<Route>) {
  const { colors } = isThemeDark ? darkTheme : lightTheme;
  const logTabPress = ({ route: { title } }: { route: Route }) => {
    if (scope === SCOPES.PORTFOLIO_DETAILS) {
      logEvent(
        'landing_details_page_clicks',
        `${parentComponentName}_tab_click`,
        numbered(portfolioType, insideDashboard ? 'Dashboard' : 'Onboarding', title),
        'Landing details page clicks',
        'Landing details page clicked successfully',
      );
      return;
    }
    // The dashboards know these actions with only the first blank replaced.
    const action = `${parentComponentName}_${title.toLowerCase().replace(' ', '_')}_tab_click`;
    logPortfolioDataEvent(scope, portfolioType, action, `${title} tab clicked successfully`);
  };
  return (
    <TransparentTabBar
      scrollEnabled
      activeColor={colors.B07}
      inactiveColor={colors.B03}
      renderIcon={({ route, color }) => <ZUIIcon source={route.icon} color={color} />}
      onTabPress={logTabPress}
      style={{ backgroundColor: colors.G01 }}
      tabStyle={[styles.tab, { width: customWidth }]}
      labelStyle={styles.label}
      indicatorStyle={[styles.indicator, { backgroundColor: colors.B07 }]}
      {...tabProps}
    />
  );
}

const styles = {
  tab: { minHeight: 62, gap: 2 },
  label: { fontFamily: theme.fonts.primary.medium, fontSize: 12, letterSpacing: 1.2 },
  indicator: { height: 4, borderTopLeftRadius: 6, borderTopRightRadius: 6 },
} as const;
