import { addPackage } from '@/ui/testIds';

export const PRE_SUMMARY_TEST_IDS = addPackage({
  CONTAINER: 'pre-summary-container',
  BACK_BUTTON: 'pre-summary-back-button',
  SCROLL_VIEW: 'pre-summary-scroll-view',
  INTRO_TEXT: 'pre-summary-intro-text',
  STEPS_CONTAINER: 'pre-summary-steps',
  START_BUTTON: 'pre-summary-start-button',
});
