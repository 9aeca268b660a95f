/*
 * Builds the rows that tell a customer in Singapore where to send money, one list of sections for
 * each method. Small local helpers make the rows that several methods share, so their texts and
 * values stay alike. The result holds all four methods at once, and the caller picks one by its
 * tab's key.
 */
import type { Currency } from '@/constants/countries';
import type { Translations } from '@/localisation/strings';

import type { DepositAccountDetails, FundMethodRow, FundMethodStep } from './records';

/**
 * Stands in when the details bring no branch code. Being a record, it is resolved by currency in
 * pickRowValue: SGD shows 041, USD shows 260, any other currency an empty text.
 */
const DEFAULT_BRANCH_CODE = { SGD: '041', USD: '260' };

export function getSGAddFundsStepConfig(
  { add_fund_method_screen: texts }: Translations,
  details: DepositAccountDetails,
  currency: Currency,
) {
  const row = (
    key: string,
    label: string,
    value: FundMethodRow['value'],
    marks?: Partial<FundMethodRow>,
  ): FundMethodRow => ({ key, label, value, ...marks });
  // Rows are passed as separate arguments, and their order is the order on the page.
  const section = (title: string, ...content: FundMethodRow[]): FundMethodStep<FundMethodRow> => ({
    title,
    content,
  });

  const multiline = true;
  // The name is a parameter because online remittance goes through a bank name of its own,
  // remittanceBankName.
  const bank = (name?: string) =>
    row('bank', texts.bank_label_text, name, { note: texts.bank_info_text });
  // The key is a parameter since the methods name this row differently: 'swiftCode' for FAST/GIRO,
  // 'swift' for the others.
  const swift = (key: string) => row(key, texts.swift_code_label_text, details.swiftCode);
  const name = (key: string) => row(key, texts.name_label_text, details.recipientName);
  // This one object appears in three methods, so it must not be changed after it is built.
  const account = row('accountNumber', texts.account_number_label_text, details.accountNumber);
  const address = row('address', texts.address_label_text, details.companyAddress, { multiline });
  const { SGD, USD } = texts.currency_text;
  // Only these two currencies have a name here. Any other leaves the value of the currency row
  // undefined.
  const currencyNames: Partial<Record<Currency, string>> = { SGD, USD };
  // This row tells which currency to send and isn't a detail to paste into a bank form, so it has
  // no copy control.
  const transferCurrency = row(
    'currency',
    texts.transfer_currency_label_text,
    currencyNames[currency],
    { showCopy: false },
  );

  // Even a method with a single section gets a list, so all four can be rendered by the same loop.
  return {
    PAYNOW: [section('', row('uen_label', texts.uen_number_label_text, details.uen))],
    FAST_GIRO: [
      section(
        texts.recipient_details_title,
        bank(details.bankName),
        account,
        name('recipientName'),
        swift('swiftCode'),
      ),
    ],
    WIRE_TRANSFER: [
      section(
        texts.recipient_details_title,
        transferCurrency,
        name('name'),
        address,
        bank(details.bankName),
        swift('swift'),
        account,
        row('bankCode', texts.bank_code_label_text, details.bankCode),
        row('branchCode', texts.branch_code_label_text, details.branchCode || DEFAULT_BRANCH_CODE),
        row('bankAddress', texts.bank_address_label_text, details.bankAddress, { multiline }),
      ),
    ],
    ONLINE_REMITTANCE: [
      section(
        texts.recipient_details_title,
        transferCurrency,
        row('businessEmail', texts.email_label_text, details.email),
        row('phoneNumber', texts.phone_number_label_text, details.phoneNumber),
        row('businessName', texts.business_name_label_text, details.businessName),
        row('country', texts.country_label_text, details.country),
        address,
        row('postalCode', texts.postal_code_label_text, details.remittancePostCode),
      ),
      section(
        texts.recipient_bank_title,
        bank(details.remittanceBankName),
        account,
        swift('swift'),
      ),
    ],
  };
}
