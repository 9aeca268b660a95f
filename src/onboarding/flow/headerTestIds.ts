import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  CONTAINER: 'container',
  LABELS_CONTAINER: 'labels_container',
  BACK_BUTTON: 'back_button',
  BACK_BUTTON_ICON: 'back_button_icon',
  TITLE_CONTAINER: 'title_container',
  TITLE_TEXT: 'title_text',
  SUB_TITLE_TEXT: 'sub_title_text',
  HEADER_ICON_CONTAINER: 'header_icon_container',
  HEADER_ICON: 'header_icon',
});
