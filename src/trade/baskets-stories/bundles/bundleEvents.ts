import { type EventTable, numbered } from '@/services/analytics/eventTable';

const CLICKS = 'diy_bundle_button_clicks';

export const DIY_BUNDLE_HOMEPAGE_CARD_EVENTS = {
  cardClick: () => [CLICKS, 'tr_diy_bundle_card_click', [], 'Click on build your own bundle card'],
} satisfies EventTable;

export const DIY_BUNDLES_TAB_EVENTS = {
  buildNewBundleCtaClick: () => [
    CLICKS,
    'tr_diy_bundle_tab_build_click',
    [],
    'Click on build new bundle button',
  ],
} satisfies EventTable;

export const DIY_BUNDLE_DETAILS_EVENTS = {
  buyClick: (kind, name, stockIds) => [
    CLICKS,
    'tr_diy_bundle_page_buy_click',
    numbered(kind, name, stockIds),
    'Click on buy button',
  ],
} satisfies EventTable;

export const DIY_BUNDLES_ADD_STOCKS_EVENTS = {
  screenLoad: () => ['screen_load', 'tr_diy_bundle_search', [], 'Loading bundle stock search'],
  addStockCheckboxClick: (stockId) => [
    CLICKS,
    'tr_diy_bundle_search_result_click',
    numbered(stockId),
    'Click on search result',
  ],
  recommendedStockClick: (stockId) => [
    CLICKS,
    'tr_diy_bundle_search_recommendation_click',
    numbered(stockId),
    'Click on recommended stock',
  ],
  warningMessageClick: () => [CLICKS, 'tr_diy_bundle_search_warning', [], 'Cart is full'],
} satisfies EventTable;

export const DIY_BUNDLES_COMPOSITION_EVENTS = {
  addMoreClick: () => [CLICKS, 'tr_diy_bundle_composition_add_click', [], 'Click on add stocks'],
  saveClick: (percentages) => [
    CLICKS,
    'tr_diy_bundle_composition_save_click',
    numbered(percentages),
    'Click on save button',
  ],
  warningMessage: (message) => [
    CLICKS,
    'tr_diy_bundle_composition_warning',
    numbered(message),
    'Bundle is not valid',
  ],
  editAllocationClick: (percentage, stockId) => [
    CLICKS,
    'tr_diy_bundle_composition_percentage_click',
    numbered(percentage, stockId),
    'Click on percentage field',
  ],
} satisfies EventTable;
