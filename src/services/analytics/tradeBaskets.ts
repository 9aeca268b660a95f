import { type EventTable, numbered } from './eventTable';

export const BUNDLE_TAB_ANALYTICS = {
  screenLoad: () => [
    'screen_load',
    'tr_discover',
    numbered('bundle_tab'),
    'Loading smart bundle tab',
  ],
  topBundleClick: (name) => [
    'discover_page_button_clicks',
    'tr_discover_page_top_bundle_click',
    numbered(name),
    'Click on top bundle',
  ],
  allBundleClick: (name, kind) => [
    'discover_page_button_clicks',
    'tr_discover_page_bundle_click',
    numbered(name, kind),
    'Click on all bundle',
  ],
} satisfies EventTable;

export const SMART_ORDER_TAB_ANALYTICS = {
  screenLoad: () => [
    'screen_load',
    'tr_discover',
    numbered('smart_basket_tab'),
    'Loading smart basket tab',
  ],
  basketClick: (name) => [
    'discover_page_button_clicks',
    'tr_discover_page_basket_click',
    numbered(name),
    'Click on basket',
  ],
} satisfies EventTable;

export const BUNDLE_DETAILS_ANALYTICS = {
  screenLoad: (name, kind) => [
    'screen_load',
    'tr_bundle',
    numbered(name, kind),
    'Loading bundle page',
  ],
  buyButtonClick: (name) => [
    'bundle_button_clicks',
    'tr_bundle_page_buy_click',
    numbered(name),
    'Click on buy button',
  ],
  oddLotLearnMoreClick: () => [
    'bundle_button_clicks',
    'tr_bundle_page_odd_lot_learn_more_click',
    [],
    'Click on odd lot learn more button',
  ],
  learnMoreClick: () => [
    'bundle_button_clicks',
    'tr_bundle_page_learn_more_click',
    [],
    'Click on learn more button',
  ],
} satisfies EventTable;

export const SMART_BASKET_DETAIL_ANALYTICS = {
  screenLoad: (name, kind) => [
    'screen_load',
    'tr_basket',
    numbered(name, kind),
    'Loading basket page',
  ],
  basketBuyClick: (name) => [
    'basket_button_clicks',
    'tr_basket_page_buy_click',
    numbered(name),
    'Click on buy button',
  ],
} satisfies EventTable;
