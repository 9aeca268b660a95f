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
