import { addPackage } from '@/ui/testIds';

export const autoInvestTestIds = addPackage({
  FREQUENCY_SELECTOR: 'frequency_selector',
  FREQUENCY_LABEL: 'frequency_label',
  FREQUENCY_VALUE: 'frequency_value',
  AMOUNT_INPUT: 'amount_input',
  CONFIRMATION_MODAL: 'confirmation_modal',
  CONFIRM_CTA: 'update_confirm_cta',
  CANCEL_CTA: 'update_cancel_cta',
});

export const autoInvestEditTestIDs = addPackage({
  WRAPPER: 'autoinvestedit_wrapper',
  AMOUNT_EDIT_BTN: 'autoinvestedit_amount_edit_btn',
  FREQUENCY_EDIT_BTN: 'autoinvestedit_frequency_edit_btn',
  SKIP_BTN: 'autoinvestedit_skip_btn',
  PAUSE_BTN: 'autoinvestedit_pause_btn',
  DELETE_BTN: 'autoinvestedit_delete_btn',
  BOTTOMSHEET_CONFIRM: 'autoinvestedit_bottomsheet_confirm',
  BOTTOMSHEET_CANCEL: 'autoinvestedit_bottomsheet_cancel',
  AMOUNT_VALUE: 'autoinvestedit_amount_value',
  FREQUENCY_VALUE: 'autoinvestedit_frequency_value',
  NEXT_TRANSFER_DATE: 'autoinvestedit_next_transfer_date',
});

export const autoInvestExploreTestIDs = addPackage({
  CONTAINER: 'autoinvestexplore_container',
  YEAR_SEGMENT: 'autoinvestexplore_year_segment',
  PORTFOLIO_SEGMENT: 'autoinvestexplore_portfolio_segment',
  MAIN_CARD: 'autoinvestexplore_main_card',
  CTA_BUTTON: 'autoinvestexplore_cta_button',
});
