import { addPackage } from '@/ui/testIds';

export const bankFormTestIDs = addPackage({
  VERIFIED_PILL: 'verified_pill',
  ACCOUNT_HOLDER_NAME: 'account_holder_name',
  BANK_SELECT_INPUT: 'bank_select_input',
  OTHER_BANK_INPUT: 'other_bank_input',
  ACCOUNT_NUMBER_INPUT: 'account_number_input',
  COUNTRY_SELECT_INPUT: 'country_select_input',
  SWIFT_CODE_INPUT: 'swift_code_input',
  DECLARATION_CHECK: 'declaration_check',
  SUBMIT_CTA: 'submit_cta',
  DELETE_CTA: 'delete_cta',
  BSB_CODE: 'bsb_code',
  ACCOUNT_NUMBER: 'account_number',
  PAYMENT_LIMIT: 'payment_limit',
  EXPIRY_DATE: 'expiry_date',
});

export const editBankContainerTestIDs = { EDIT_BANK_CONTAINER: 'edit_bank_container' };
