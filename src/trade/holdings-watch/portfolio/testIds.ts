import { addPackage, addPrefixToID } from '@/ui/testIds';

export { OVERVIEW_TILE_TEST_ID } from '@/shared/help/testIds';

export const OVERVIEW_SECTION_TEST_ID = addPackage({
  NET_INVESTED: 'net_invested',
  CASH: 'cash',
  UNREALISED_PNL: 'unrealised_pnl',
  REALISED_PNL: 'realised_pnl',
  DIVIDENDS_YTD: 'dividends_ytd',
  PENDING_BALANCE: 'pending_balance',
  PNL_VALUE: 'pnl_value',
});

export const MARKET_SELECTOR_TEST_ID = addPackage({
  MARKET_SELECT_CTA: 'market_selected_cta',
  MARKET_SELECT_MODAL: 'market_selected_modal',
  MARKET_SELECT_LIST_ITEM: 'market_selected_list_item',
  MARKET_SELECT_LIST_ITEM_TEXT: 'market_selected_list_item_text',
  MARKET_SELECT_LIST_ITEM_ICON: 'market_selected_list_item_icon',
  MARKET_SELECT_CONFIRM_CTA: 'market_selected_confirm_cta',
  MARKET_SELECT_DEFAULT_CHECKBOX: 'market_selected_default_checkbox',
});

export const PORTFOLIO_NAV_BAR_TEST_ID = addPackage({
  BACK_CTA: 'back_cta',
  ORDER_CTA: 'order_cta',
  TITLE: 'title',
  PENDING_INDICATOR: 'pending_indicator',
});

export const DIVIDENDS_SHEET_TEST_ID = addPackage({
  DIVIDEND_ROW: 'dividend_row',
  DIVIDEND_ROW_DATE: 'dividend_row_date',
  DIVIDEND_ROW_VALUE: 'dividend_row_value',
  DIVIDEND_TOTAL_VALUE: 'dividend_total_value',
});

export const EMPTY_VIEW_TEST_IDS = addPackage({
  EMPTY_VIEW_CONTAINER: 'empty_view_container',
  EMPTY_VIEW_ICON: 'empty_view_icon',
  EMPTY_VIEW_TEXT: 'empty_view_text',
  EMPTY_VIEW_SUBTEXT: 'empty_view_subtext',
  EMPTY_VIEW_BUTTON: 'empty_view_button',
});

export const PNL_MODAL_TEST_IDS = addPackage({
  ROW_NAME: 'row_name',
  ROW_VALUE: 'row_value',
  OKAY_CTA: 'okay_cta',
  MODAL: 'modal',
  PNL_ROW: 'pnl_row',
});

export const REAlIZED_RETURNS_TEST_IDS = addPackage({
  RETURN_LIST_ROW: 'return_list_row',
  RETURN_LIST_ROW_NAME: 'return_list_row_name',
  RETURN_LIST_ROW_VALUE: 'return_list_row_value',
  RETURN_LIST_ROW_STOCK_ID: 'return_list_row_stock_id',
});

export const DIVIDENDS_TEST_IDS = addPackage({
  DIVIDEND_ROW: 'dividend_row',
  DIVIDEND_ROW_STOCK_ID: 'dividend_row_stock_id',
  STOCK_NAME: 'stock_name',
  DIVIDEND_TOTAL_VALUE: 'dividend_total_value',
});

export const DIVIDEND_DETAILS_NAVBAR_TEST_IDS = addPackage({
  BACK_CTA: 'BACK_CTA',
  TICKER: 'TICKER',
  NAME: 'NAME',
});

export const DETAILS_MODAL_TEST_IDS = addPackage({
  ROW_LABEL: 'row_label',
  ROW_VALUE: 'row_value',
  ROW_DESCRIPTION: 'row_description',
});

export const PORTFOLIO_VALUE_TEST_ID = addPrefixToID('portfolio_current_value');
export const PORTFOLIO_LIST_TEST_ID = addPrefixToID('portfolio_list');
