import { addPackage } from '@/ui/testIds';

export const actMarketingBannerTestIDs = addPackage({ BANNER: 'banner', IMAGE: 'image' });
export const ActMarketingBannerTestID = actMarketingBannerTestIDs.BANNER;

export const orderCardTestIDs = addPackage({ ORDER_TAG: 'order_tag' });
export const orderStatusTestIDs = addPackage({ ORDER_STATUS: 'order_status' });

export const cryptoEtfCardTestIDs = addPackage({
  CONTAINER: 'crypto_etf_card_container',
  NEW_TAG: 'crypto_etf_card_new_tag',
  TITLE: 'crypto_etf_card_title',
  CTA: 'crypto_etf_card_cta',
});

export const stockTabBarTestIDs = addPackage({
  TAB_BAR: 'stock_tab_bar',
  EVENTS_TAB: 'events_tab',
  OVERVIEW_TAB: 'overview_tab',
  ANALYSIS_TAB: 'analysis_tab',
  NEWS_TAB: 'news_tab',
});

export const EventCardTestIds = addPackage({
  CARD_CONTAINER: 'event_card_container',
  TITLE_TEXT: 'event_card_title_text',
  DATE_TEXT: 'event_card_date_text',
  DESCRIPTION_TEXT: 'event_card_description_text',
  COMING_UP_TEXT: 'event_card_coming_up_text',
  DIVIDER: 'event_card_divider',
  EVENT_STATUS_TEXT: 'event_card_event_status_text',
});
export const EventsContainerTestIds = addPackage({
  CONTAINER: 'events_container',
  EVENT_CARD: 'events_container_event_card',
  VIEW_MORE_BUTTON: 'events_container_view_more_button',
});
export const StockEventsContainerTestIds = addPackage({
  CONTAINER: 'stock_events_container',
  EVENT_CARD: 'stock_events_container_event_card',
  SECTION_TITLE: 'stock_events_container_section_title',
});

export const NewsListSectionTestIds = addPackage({
  NEWS_CONTAINER: 'news_container',
  NEWS_LIST: 'news_list',
  NEWS_CARD: 'news_card',
});

export const ucitsInfoBannerTestIDs = addPackage({
  ABOUT_TEXT: 'about_text',
  NAME: 'name',
  PROFILE_TEXT: 'profile_text',
  INFO_BANNER: 'info_banner',
  LEARN_MORE_CTA: 'learn_more_cta',
  INFO_ORDER_SUBMITTED: 'info_order_submitted',
  INFO_ORDER_SCHEDULED: 'info_order_scheduled',
  INFO_ORDER_EXECUTED: 'info_order_executed',
  INFO_MODAL_CONTENT_TITLE_TEXT: 'info_modal_content_title_text',
  INFO_MODAL_CONTENT_CAPTION_TEXT: 'info_modal_content_caption_text',
  INFO_MODAL_CONTENT_CONTENT_TEXT: 'info_modal_content_content_text',
});
export const ucitsOrderContainerTestIDs = addPackage({
  ORDER_CONTINER: 'order_container',
  SCHEDULED_ORDERS: 'scheduled_orders',
  SUBMITTED_ORDERS: 'submitted_orders',
  SECTION_NAME: 'section_name',
  SECTION_DESCRIPTION: 'section_description',
});

export const infoListModalTestIds = addPackage({ LIST: 'info_list' });
export const CreateWatchlistModalTestIDs = addPackage({
  NAME_INPUT: 'watchlist_name_input',
  CREATE_WATCHLIST_BTN: 'create_watchlist_btn',
});

export const ucitsCalculatorTestIDs = addPackage({
  CONTAINER: 'ucits_calculator_container',
  INVESTED_AMOUNT: 'ucits_invested_amount',
  TAX_SAVED: 'ucits_tax_saved',
  RETURNS_SECTION: 'ucits_returns_section',
  INVEST_NOW_CTA: 'invest_now_cta',
  VIEW_ALL_CTA: 'view_all_cta',
});
export const ucitsAssetListTestIDs = addPackage({ STOCK_CARD: 'stock_card' });
export const ucitsReturnsSectionTestIDs = addPackage({
  CONTAINER: 'return_section_container',
  DROPDOWN: 'return_section_dropdown',
  DIVIDENDS_LABEL: 'dividends_label',
  TAX_PAID_LABEL: 'tax_paid_label',
  EXCHANGE_TEXT: 'exchange_text',
});
