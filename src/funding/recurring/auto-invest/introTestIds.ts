import { addPackage } from '@/ui/testIds';

export const autoInvestFlowTestIDs = addPackage({
  WRAPPER: 'autoinvestflow_wrapper',
  CTA_BUTTON: 'autoinvestflow_cta_button',
});

export const autoInvestIncomeCardTestIDs = addPackage({
  CARD: 'autoinvestincome_card',
  CALCULATE_BTN: 'autoinvestincome_calculate_btn',
});

export const autoInvestWhyTestIDs = addPackage({
  WHY_CONTAINER: 'autoinvestwhy_container',
  REASON_BLOCK: 'autoinvestwhy_reason_block',
});

export const autoInvestPortfolioTabsTestIDs = addPackage({
  SEGMENT_CONTROL: 'autoinvesttabs_segment_control',
  TAB: 'autoinvesttabs_tab',
});

export const autoInvestStepsTestIDs = addPackage({
  CONTAINER: 'autoinveststeps_container',
  TITLE: 'autoinveststeps_title',
  STEP_ITEM: 'autoinveststeps_step_item',
});

export const autoInvestListTestIDs = addPackage({
  CONTAINER: 'autoinvestlist_container',
  FILTER_BTN: 'autoinvestlist_filter_btn',
  LIST: 'autoinvestlist_list',
  CARD: 'autoinvestlist_card',
  ADD_NEW_CTA: 'autoinvestlist_add_new_cta',
  EMPTY_SETUP_NOW_CTA: 'autoinvestlist_empty_setup_now_cta',
  EMPTY_CONTAINER: 'autoinvestlist_empty_container',
});
