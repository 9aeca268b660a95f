import { addPackage } from '@/ui/testIds';

/** `SECTION` is followed by the row's name. */
export const testIds = addPackage({
  CONTAINER: 'container',
  SECTION: 'section',
  BUYING_POWER: 'buying_power',
  CASH_BALANCE_MODAL: 'cash_balance_modal',
  INTEREST_INCOME_ROW: 'interest_income_row',
  INTEREST_INCOME_LABEL: 'interest_income_label',
  INTEREST_INCOME_VALUE: 'interest_income_value',
  INTEREST_INCOME_NEW_TAG: 'interest_income_new_tag',
});
