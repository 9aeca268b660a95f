import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  MODAL: 'modal',
  PLUS_BUTTON_TPA: 'plus_button_tpa',
  MINUS_BUTTON_TPA: 'minus_button_tpa',
  PLUS_BUTTON_ACA: 'plus_button_aca',
  MINUS_BUTTON_ACA: 'minus_button_aca',
  VIEW_ALERTS_TEXT: 'view_alerts_text',
  TAOST_MESSAGE: 'toast_message',
  CURRENT_AVERAGE_PRICE: 'current_avg_price',
  BUTTON_VALUE: 'button_value',
  TEXT_INPUT_BOX: 'text_input_box',
});
