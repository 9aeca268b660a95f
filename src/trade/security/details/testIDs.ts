import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  MESSAGE_CONTAINER: 'message_container',
  TITLE_CONTAINER: 'title_container',
  OVERVIEW_CONTAINER: 'overview_container',
  ANALYSIS_CONTAINER: 'analysis_container',
  NEWS_LIST_CONTAINER: 'news_list_container',
  SUBMIT_BUTTON: 'submit_button',
  BUY_SELL_BTNS: 'buy_sell_btns',
  BOTTOM_SHEET: 'bottom_sheet',
  STOCK_DETAIL_CONTAINER: 'stock_detail_container',
  STOCK_NAME: 'stock_name',
  TICKER_COUNTRY: 'ticker_country',
});
