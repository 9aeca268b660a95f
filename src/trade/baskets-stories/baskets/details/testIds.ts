/*
 * Holds the test ids that the parts of the basket details pages share, so that each string is
 * written in one place.
 */
import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  CONTAINER: 'smart_basket_details_container_container',
  HEADER: 'smart_basket_details_container_header',
  GLANCE_TEXT: 'smart_basket_details_container_glance_text',
  MINIMUM_ORDER_VALUE: 'smart_basket_details_container_minimum_order_value',
  BADGE: 'basket_header_label_badge',
  EDIT_BUTTON: 'basket_edit_button',
  DIVIDEND_YIELD_TEXT: 'dividend_yield_text',
  DELETE_BUTTON: 'delete_button',
});
