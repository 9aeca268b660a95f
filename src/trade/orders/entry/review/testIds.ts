import { addPackage } from '@/ui/testIds';

export const orderConfirmTestIds = addPackage({
  CONTAINER: 'order_confirm_modal',
  TRANSACTION_VALUE: 'transaction_value',
  ROW_TOOL_TIP: 'row_tool_tip',
  OTHER_FEES_KEY: 'other_fees_key',
  OTHER_FEES_VALUE: 'other_fees_value',
  SUBMIT_CTA: 'submit_cta',
});
