import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const UCITS_TAB_EVENTS = {
  screenLoad: () => ['screen_load', 'tr_discover', numbered('ucits_tab'), 'Loading UCITS tab'],
  assetClick: (ticker) => [
    'discover_page_button_clicks',
    'tr_discover_page_ucits_list_click',
    numbered(ticker),
    'UCITS stock click from list',
  ],
} satisfies EventTable;

/** Of the calculator on the brokerage's home */
export const UCITS_CALCULATOR_EVENTS = {
  dropdownClick: () => [
    'homepage_button_clicks',
    'tr_homepage_ucits_dropdown_click',
    [],
    'Click on UCITS dropdown',
  ],
  selectTicker: (ticker) => [
    'homepage_button_clicks',
    'tr_homepage_ucits_selection',
    numbered(ticker),
    'Selecting UCITS from dropdown',
  ],
  investNowClick: (ticker) => [
    'homepage_button_clicks',
    'tr_homepage_invest_now_click',
    numbered(ticker),
    'Invest now cta click on discover',
  ],
} satisfies EventTable;
