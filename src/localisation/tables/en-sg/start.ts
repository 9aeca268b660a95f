/** The start and the tabs. */
export const start = {
  splash_screen: { loading_text: 'Loading', retry_cta: 'Retry' },
  bottom_tabs: {
    home_label: 'Home',
    managed_portfolios_label: 'Invest',
    cash_management_label: 'Cash',
    brokerage_label: 'Trade',
    menu_label: 'Menu',
    portfolios_label: 'Portfolios',
    knowledge_label: 'Learn',
    connect_label: 'Connect',
    discover_label: 'Discover',
    watchlist_label: 'Watchlist',
    goals_label: 'Goals',
  },
  not_found_screen: {
    title: 'Page not found',
    description: 'This link is incomplete, or the page is no longer there.',
    back_cta: 'Go back',
  },
};
