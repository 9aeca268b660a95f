import { addPackage } from '@/ui/testIds';

/** `OPTION` and `SELECTED_ICON` are followed by the option's portfolio type. */
export const selectFundSourceTestIDs = addPackage({
  CONTAINER: 'container',
  DESCRIPTION: 'description',
  OPTION: 'fund_option',
  OPTION_CAPTION: 'fund_option_caption',
  SELECTED_ICON: 'selected_icon',
  PORTFOLIO_EXISTS_MODAL: 'portfolio_exists_modal',
});

export const srsScreenTestIDs = addPackage({
  DESCRIPTION: 'description_text',
  PORTFOLIO_CARD: 'portfolio_card',
  CALCULATOR: 'srs_calculator',
});

export const srsTagTestIDs = addPackage({ SRS_TAG: 'srs_tag' });

export const srsAddFundsTestIDs = addPackage({
  DEBITED_TEXT: 'debited_text',
  BANK_NAME: 'bank_name',
  ACCOUNT_NUMBER: 'account_number',
});

/** `INPUT_FIELD` is followed by the field's name. */
export const srsDetailsTestIDs = addPackage({ INPUT_FIELD: 'input_field' });
