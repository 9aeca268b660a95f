/*
 * Ids for the two action buttons and the chat.
 */
import { addPackage } from '@/ui/testIds';

export const templatePortfolioPopupTestIds = addPackage({
  SCHEDULE_CALL_BUTTON: 'schedule_call_button',
  INVEST_BUTTON: 'popup_submit_button',
  WHATSAPP_POPUP: 'whatsapp_popup',
});
