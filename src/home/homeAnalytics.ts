import { type EventTable, numbered } from '@/services/analytics/eventTable';

/** Presses on the home's tabs. The label names the page inside a product's tab. */
export const HOME_ANALYTICS = {
  mpClick: (tab = 'overview') => [
    'bottom_tab_clicks',
    'managed_portfolios_click',
    numbered(tab),
    '',
  ],
  homeClick: () => ['bottom_tab_clicks', 'home_click', [], ''],
  menuClick: () => ['bottom_tab_clicks', 'menu_click', [], ''],
  brokeregeClick: (tab = 'overview') => ['bottom_tab_clicks', 'brokerage_click', numbered(tab), ''],
  cmClick: (tab = 'overview') => ['bottom_tab_clicks', 'cash_management_click', numbered(tab), ''],
} satisfies EventTable;
