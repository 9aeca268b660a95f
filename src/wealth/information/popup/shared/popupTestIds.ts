import { addPackage } from '@/ui/testIds';

export const popupTestIds = addPackage({
  SUBMIT_BUTTON: 'popup_submit_button',
  POPUP_TITLE: 'popup_header_title',
  CLOSE_ICON: 'popup_close_icon',
  HEADER_POP_UP_TITLE: 'header_popup_title',
  CONTAINER: 'popup_container',
  CROSS_CURRENCY_FUNDING_BANNER: 'cross_currency_funding_banner',
});

export const tabsTestIds = addPackage({
  TAB_TITLE: 'popup_tab_title',
  LABEL_CONTAINER: 'popup_label_container',
  BODY_CONTAINER: 'popup_body_container',
  CONTAINER: 'popup_container',
});
