import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

const CATEGORY = 'bottom_tab_clicks';
type TabClick = (desc?: string) => AnalyticsEventTuple;

const withPage =
  (action: string): TabClick =>
  (desc = 'overview') => [CATEGORY, action, [{ name: 'Label1', desc }]];

/** Presses on the tabs of the combined home; the label names the page inside the tab. */
export const HOME_ANALYTICS = {
  home: () => [CATEGORY, 'home_click'],
  managed_portfolios: withPage('managed_portfolios_click'),
  cash_management: withPage('cash_management_click'),
  brokerage: withPage('brokerage_click'),
  menu: () => [CATEGORY, 'menu_click'],
} satisfies Record<string, TabClick>;
