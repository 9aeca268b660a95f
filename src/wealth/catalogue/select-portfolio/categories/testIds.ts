import { addPackage } from '@/ui/testIds';

export const AI_PORTFOLIO_NUDGE_TEST_IDS = addPackage({
  BLUR_VIEW: 'blur_view',
  CARD_CONTAINER: 'nudge_card',
  TITLE: 'nudge_title',
  DESC: 'nudge_description',
  BUTTON: 'nudge_button',
});

export const MP_NEW_CATEGORY = addPackage({ TITLE: 'new_title', DESC: 'new_description' });

export const PORTFOLIO_CARD_CAROUSEL = addPackage({
  CONTAINER: 'card_container',
  PAGINATION_CONTAINER: 'pagination_container',
});

export const NEW_CATEGORY_COACHMARK = addPackage({
  CLOSE_ICON: 'coachmark_close_icon',
  COACHMARK_TEXT: 'coachmark_text',
  CONTAINER: 'coachmark_container',
});
