import { addPackage } from '@/ui/testIds';

export const customBundleIntroTestIDs = addPackage({
  INTRODUCING_TEXT: 'custom_bundle_intro_introducing_text',
  DIY_BUNDLES_TEXT: 'custom_bundle_intro_diy_bundles_text',
  PROMOTION_TEXT: 'custom_bundle_intro_promotion_text',
});

export const customBundleIntroSheetTestIDs = addPackage({
  CONTAINER: 'custom_bundle_intro_sheet',
  START_SELECTING_STOCKS_BUTTON: 'custom_bundle_intro_sheet_start_selecting_stocks_button',
});

export const customBundleCarouselItemTestIDs = addPackage({
  CUSTOM_BUNDLE_CAROUSEL_CARD: 'custom_bundle_carousel_card',
});

export const CustomBasketEmptyViewTestIDs = addPackage({
  CONTAINER: 'custom_basket_empty_view',
  BUILD_BUNDLE_BUTTON: 'build_bundle_button',
});

export const bundleCardTestIDs = addPackage({
  CARD: 'bundle_card',
  BUNDLE_IMAGE: 'bundle_card_image',
  BUNDLE_NAME: 'bundle_card_name',
  BUNDLE_EXCHANGE: 'bundle_card_exchange',
  BUNDLE_DIVIDEND_YIELD: 'bundle_card_dividend_yield',
  BUNDLE_ANNUAL_RETURN: 'bundle_card_annual_return',
  RETURN_LABEL: 'bundle_card_return_label',
  RETURN_VALUE: 'bundle_card_return_value',
});

export const stockSearchCardTestIDs = addPackage({
  CONTAINER: 'stock_search_card',
  CHECKBOX: 'stock_search_card_checkbox',
  TICKER: 'stock_search_card_ticker',
  NAME: 'stock_search_card_name',
});

export const StockDeleteRowTestIDs = addPackage({
  DELETE_ROW: 'stock_delete_row',
  DELETE_CTA: 'stock_delete_cta',
});

export const SelectedStocksSheetTestIDs = addPackage({
  CONTINUE_BUTTON: 'selected_stocks_continue_button',
});

export const BundleLimitModalTestIDs = addPackage({
  MODAL: 'bundle_limit_modal',
  CONTENT: 'bundle_limit_modal_content',
});

export const StockAllocationRowTestIDs = addPackage({
  ALLOCATED_PERCENTAGE_INPUT: 'allocated_percentage_input',
  ERROR_TEXT: 'allocation_error_text',
});

export const CompositionContainerTestIDs = addPackage({
  DIVIDEND_YIELD: 'composition_dividend_yield',
});
