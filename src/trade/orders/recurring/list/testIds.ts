import { addPackage } from '@/ui/testIds';

export const recurringOrderCardTestIDs = addPackage({
  RECURRING_BUY_ORDER_CARD: 'recurring_buy_order_card',
  TITLE: 'recurring_buy_order_title',
  NEXT_ORDER_TEXT: 'next_order_text',
  EDIT_CTA: 'recurring_buy_edit_cta',
});

export const RecurringOrderDeleteConfirmationTestIDs = addPackage({
  CONTAINER: 'rec_order_delete_confirm_container',
  CONFIRM_BTN: 'confirm_btn',
});

export const RecurringOrderSkipConfirmationTestIDs = addPackage({
  CONTAINER: 'rec_order_skip_confirm_container',
  CONFIRM_BTN: 'confirm_btn',
});
