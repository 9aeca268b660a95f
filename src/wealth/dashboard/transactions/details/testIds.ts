import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  CONTAINER: 'transaction_details_container',
  SECTION_CONTAINER: 'transaction_section',
  DATE: 'transaction_section_date',
  STATUS: 'transaction_section_status',
  ITEM_CONTAINER: 'transaction_item',
  RIGHT_ARROW_SECTION: 'right_arrow_section',
  ROW_RIGHT_TEXT: 'row_right_text',
  ADD_FUNDS_REQUESTED: 'add_funds_requested',
  FX_RATE_ROW: 'fx_rate_row',
});
