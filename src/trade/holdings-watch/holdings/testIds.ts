import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  CONTAINER: 'holdings_card_container',
  TICKER_TEXT: 'holdings_ticker_text',
  LIVE_VALUE: 'live_value',
  CURRENT_VALUE: 'current_value',
  CHANGE_VALUE: 'change_value',
  OVERALL_CHANGE: 'overall_change',
  QTY: 'quantity',
  ANNOUNCEMENT_CONTAINER: 'announcement_container',
  TITLE: 'title',
  DESCRIPTION: 'description',
});

export const testIDs = addPackage({
  HOLDINGS_CONTAINER: 'holdings_container',
  HOLDINGS_HEADER: 'holdings_header',
  HEADER_SKELETON: 'header_skeleton',
  EXCHANGE_FILTERS: 'exchange_filters',
  BODY_SKELETON: 'body_skeleton',
  EMPTY_SCREEN: 'empty_screen',
  HOLDING_ITEM: 'holding_item',
  LIST_HEADER: 'list_header',
  LOADER: 'loader',
});

export const HoldingTopMoversContainerTestIDs = addPackage({
  CONTAINER: 'holdings_top_movers_container',
  HOLDING_CARD: 'holdings_top_movers_holding_card',
  DESCRIPTION: 'holdings_top_movers_description',
  LABELS: 'holdings_top_movers_labels',
});
