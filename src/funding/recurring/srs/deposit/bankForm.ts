/*
 * Describes the two-field form for a bank and an account number, and the rules that check it. The
 * banks handed in become the options of the first field; the values then pass through the schema,
 * where the rule for the number depends on the chosen bank. Fields and rules both read hasAccount,
 * which locks the inputs and skips the number check, so the two have to change together.
 */
import { object, string } from 'yup';

import { SRS_ACCOUNT_NUMBER_REGEX } from '@/constants/patterns';
import type { FieldCriterion } from '@/forms-charts/form/criteria';
import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { Translations } from '@/localisation/strings';
import { srsAddFundsTestIDs as ids } from '@/shared/portfolios/srsTestIds';

type Texts = Translations['srs_add_funds_screen'];

export interface BankChoice {
  value: string;
  label: string;
  swiftCode: string;
}

export interface BankValues {
  bankName: string;
  /** As it is shown, with dashes. */
  accountNumber: string;
  /** The account is on record, and can't be changed here. */
  hasAccount: boolean;
}

const MESSAGES = {
  DBS: 'invalid_dbs_acc_number',
  OCBC: 'invalid_ocbc_acc_number',
  UOB: 'invalid_uob_acc_number',
} as const;
/**
 * Narrows the name for the two lookups in getFormValidations, which are typed by these keys;
 * another bank takes the general rule there.
 */
const isKnownBank = (bank: string): bank is keyof typeof MESSAGES => bank in MESSAGES;

/**
 * Turns '12-345-6' into '123456'; undefined counts as an empty text.
 */
export const withoutDashes = (accountNumber = '') => accountNumber.replaceAll('-', '');

export function getFormFields(texts: Texts, banks: readonly BankChoice[]): FieldConfig[] {
  const onRecord: FieldCriterion = { key: 'hasAccount', op: 'IN', values: [true] };
  return [
    {
      name: 'bankName',
      component: 'zuiSelectBottomSheet',
      label: texts.srs_bank,
      placeholder: texts.select_placeholder,
      menuItems: banks,
      memoDependancies: [banks.length],
      disabled: [onRecord],
      testID: ids.BANK_NAME,
    },
    {
      name: 'accountNumber',
      component: 'textZUI',
      label: texts.acc_number,
      placeholder: texts.acc_number_digits,
      maxLength: 18,
      inputMode: 'numeric',
      disabled: [{ key: 'bankName', op: 'NULL' }, onRecord],
      testID: ids.ACCOUNT_NUMBER,
    },
  ];
}

export const getFormValidations = (texts: Texts) =>
  object({
    bankName: string().required('Required'),
    accountNumber: string().test((value, { parent, createError }) => {
      const { bankName, hasAccount } = parent as BankValues;
      // Nobody could correct what the server has accepted before.
      if (hasAccount) return true;
      // The number is tested without its dashes. A bank outside MESSAGES needs at least one digit
      // and nothing but digits, so '12-34' passes as '1234', while an empty field fails with the
      // same message.
      const [regex, message] = isKnownBank(bankName)
        ? [SRS_ACCOUNT_NUMBER_REGEX[bankName].regex, texts[MESSAGES[bankName]]]
        : [/^\d+$/, texts.acc_number_digits];
      return regex.test(withoutDashes(value)) || createError({ message });
    }),
  });
