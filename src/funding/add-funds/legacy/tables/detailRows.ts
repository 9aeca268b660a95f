/*
 * Builds a dictionary of labelled rows from the translations and one deposit account, from which
 * the region tables pick and order what a method shows. Two rows, bsb and bankCode, read the same
 * account.bankCode under different labels, so a change to that field reaches both. The satisfies
 * check keeps the exact keys in the type, so callers can destructure rows by name without checking
 * for undefined.
 */
import type { DepositAccountDetails } from '@/funding/add-funds/method/tables/records';
import type { Translations } from '@/localisation/strings';

import type { MethodDetailRow } from './records';

/** The rows that the methods of all regions choose from. */
export function getDetailRows(strings: Translations, account: DepositAccountDetails) {
  const labels = strings.forms.labels.add_funds;
  return {
    currency: { key: 'currency', label: labels.transfer_currency_text, value: '' },
    accountNumber: { key: 'accountNumber', label: labels.recipient_acc_number_text, value: '' },
    name: { key: 'name', label: labels.recipient_name_text, value: account.recipientName },
    bank: { key: 'bank', label: labels.recipient_bank_text, value: account.bankName },
    bsb: { key: 'bsb', label: labels.bsb_code_text, value: account.bankCode },
    swift: { key: 'swift', label: labels.swift_code_text, value: account.swiftCode },
    bankCode: { key: 'bankCode', label: labels.bank_code_text, value: account.bankCode },
    branchCode: { key: 'branchCode', label: labels.branch_code_text, value: account.branchCode },
    address: {
      key: 'address',
      label: labels.bank_address_text,
      value: account.bankAddress,
      multiline: true,
    },
  } satisfies Record<string, MethodDetailRow>;
}
