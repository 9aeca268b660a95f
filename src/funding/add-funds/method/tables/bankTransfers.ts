/*
 * Turns translated texts and account details into plain data that describes the deposit
 * instructions of two regions. Each field names its kind in componentType, and the order in a list
 * is the order of the fields on the page. Hong Kong gets one method with two steps, the payee and
 * then the reference. Australia gets two methods of a single step, built from shared rows. Nothing
 * is rendered or stored here.
 */
import { CURRENCIES } from '@/constants/countries';
import { PAYMENT_METHODS } from '@/constants/money';
import { interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/strings';

import type {
  DepositAccountDetails,
  FundMethodData,
  FundMethodField,
  FundMethodRow,
} from './records';

// Hong Kong and Australia.

export interface TableTheme {
  spacing: { s2: number; s4: number; s6: number };
}

const { AUD, HKD, USD } = CURRENCIES;

/**
 * Hong Kong's reference step below takes its key from index 0, so the order of this list matters.
 */
export const REFERENCE_STEP_KEYS = ['transfer_plan_b_step_2', 'pay_now_step_2'] as const;

/**
 * The marks are spread last and so win over the other properties. A row with { multiline: true }
 * is the plain row plus that flag.
 */
const row = (
  key: string,
  label: string,
  value: FundMethodRow['value'],
  marks?: Partial<FundMethodRow>,
): FundMethodField => ({ componentType: 'addFundRow', key, label, value, ...marks });

const accountHeading = (strings: Translations, marginTop: number): FundMethodField => ({
  componentType: 'text',
  key: 'accountDetailsText',
  children: strings.add_fund_method_screen.ovra_account_details_text,
  variant: 'Sub3-Semi',
  style: { marginTop },
});

export function getHKAddFundsMethodsData(
  strings: Translations,
  details: DepositAccountDetails,
  portfolio: { portfolioName?: string } | undefined,
  { spacing }: TableTheme,
): { BANK_TRANSFER_HK: FundMethodData } {
  const texts = strings.add_fund_method_screen;
  // An account number is a record by currency and goes into its row whole. pickRowValue chooses
  // later: from { HKD: '1', USD: '2' } it takes '2' for USD. The table therefore needn't be
  // rebuilt when the currency changes.
  const payee: FundMethodField[] = [
    {
      componentType: 'currencyRadioInput',
      key: 'currency',
      label: texts.currency_label_text,
      value: '',
      helperText: texts.currency_helper_text,
    },
    accountHeading(strings, spacing.s6),
    row('bank', texts.recipient_bank_label_text, details.bankName, { multiline: true }),
    row('accountNumber', texts.account_number_label_text, details.accountNumber),
    {
      componentType: 'text',
      key: 'bankText',
      children: texts.own_account_number_text,
      variant: 'Caption2-Semi',
      color: 'B03',
      style: { marginTop: spacing.s2 },
    },
    row('recipientName', texts.recipient_name_label_text, details.recipientName),
    row('bankCode', texts.bank_code_label_text, details.bankCode),
    row('branchCode', texts.recipient_branch_code_label_text, details.branchCode),
  ];
  // The portfolio only gives its name to the label. The code to quote comes from the account
  // details.
  const label = interpolate(texts.reference_label_text, {
    portfolio_name: portfolio?.portfolioName,
  });
  // The banner and the guide carry no key, which their types allow, so whoever renders the list
  // can't count on one.
  const reference: FundMethodField[] = [
    row('referenceCode', label, details.referenceCode, { showMarginTop: false }),
    { componentType: 'banner', message: texts.banner_message_text, type: 'danger' },
    { componentType: 'refGuide' },
  ];
  // Two steps in a list make firstOpenStep return 1, so the payee step is the one that starts
  // open.
  return {
    BANK_TRANSFER_HK: {
      key: 'transfer_plan_b_step_1',
      infoText: texts.info_text,
      value: PAYMENT_METHODS.BANK_TRANSFER,
      supportedCurrencies: [HKD, USD],
      defaultCurrency: HKD,
      steps: [
        { title: texts.step1_payee_setup_text, content: payee },
        { key: REFERENCE_STEP_KEYS[0], title: texts.step2_add_reference_text, content: reference },
      ],
    },
  };
}

export function getAUAddFundsMethodsData(
  strings: Translations,
  details: DepositAccountDetails,
  { spacing }: TableTheme,
): Record<'BANK_TRANSFER' | 'BANK_TRANSFER_LOCAL', FundMethodData> {
  const texts = strings.add_fund_method_screen;
  const labels = strings.forms.labels.add_funds;
  // Fills in what both Australian methods share. Here steps is a single object and not a list, so
  // there are no numbered headers and firstOpenStep returns 0.
  const method = (
    supportedCurrencies: FundMethodData['supportedCurrencies'],
    content: FundMethodField[],
  ): FundMethodData => ({
    infoText: texts.ovra_payee_setup_text,
    value: PAYMENT_METHODS.BANK_TRANSFER,
    supportedCurrencies,
    defaultCurrency: AUD,
    steps: { title: texts.step1_payee_setup_text, content },
  });
  // These three row objects are put into both methods. Treat them as read-only, since a change
  // made to one would show in the other tab too.
  const name = row('name', labels.recipient_name_text, details.recipientName);
  const bsb = row('bsb', labels.bsb_code_text, details.bankCode);
  const account = row('accountNumber', labels.recipient_acc_number_text, details.accountNumber);
  // The international method takes AUD and USD and so has a currency choice, with the bank's SWIFT
  // code and address. The local one takes AUD alone and needs neither.
  return {
    BANK_TRANSFER: method(
      [AUD, USD],
      [
        {
          componentType: 'currencyRadioInput',
          key: 'currency',
          label: labels.transfer_currency_text,
          value: '',
          style: { marginTop: spacing.s6 },
        },
        name,
        row('bank', labels.recipient_bank_text, details.bankName),
        bsb,
        row('swift', labels.swift_code_text, details.swiftCode),
        account,
        row('address', labels.bank_address_text, details.bankAddress, { multiline: true }),
        { componentType: 'ausWarning', key: 'ausWarning' },
      ],
    ),
    BANK_TRANSFER_LOCAL: method([AUD], [accountHeading(strings, 24), name, bsb, account]),
  };
}
