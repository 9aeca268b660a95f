import { addPackage } from '@/ui/testIds';

export const egiroEducationScreenTestIDs = addPackage({
  SET_UP_NOW_BUTTON: 'set_up_now_button',
  FAQ_ITEM: 'faq_item',
  FAQ_ITEM_TOGGLE: 'faq_item_toggle',
  VIEW_ALL_BUTTON: 'view_all_button',
});
