/*
 * Builds Singapore's deposit methods. One-time methods consist mainly of account rows, while
 * regular ones, added for active trading only, have no rows and are told as instructions per bank.
 * getOneTimeMethods is the common source: the general function adds to its result or leaves a
 * method out by product, and the transfer plan takes just two of its methods.
 */
import { CURRENCIES } from '@/constants/countries';
import { AddFundTransferType } from '@/constants/money';
import { ProductEnum } from '@/constants/products';
import { Bank } from '@/forms-charts/icons/Bank';
import { pickRowValue } from '@/funding/add-funds/method/rows/rowValue';
import type { DepositAccountDetails } from '@/funding/add-funds/method/tables/records';
import {
  getFrequencyWiseTabs,
  getSGDAccountNumber,
} from '@/funding/add-funds/method/tables/sharedRules';
import { SG_BROKERAGE_ACCOUNT } from '@/localisation/region/firm';
import type { Translations } from '@/localisation/strings';

import { getDetailRows } from './detailRows';
import type {
  AddFundsMethodData,
  AddFundsMethodsData,
  InstructionItem,
  MethodTab,
  VirtualAccount,
} from './records';

/**
 * Spread into the methods that default to SGD. Wire transfer and online remittance go without it
 * and list a currency row instead.
 */
const inSGD = { defaultValues: { currency: CURRENCIES.SGD } };

export function getSGAddFundsMethodsData(
  strings: Translations,
  account: DepositAccountDetails,
  showPayNowQrCode: boolean,
  vaNumbers: readonly VirtualAccount[],
  product: ProductEnum,
): AddFundsMethodsData {
  // Online remittance is taken out so that active trading doesn't get it. For any other product it
  // is put back after the three that remain: PAYNOW, FAST_GIRO and WIRE_TRANSFER.
  const { ONLINE_REMITTANCE, ...oneTime } = getOneTimeMethods(strings, account, showPayNowQrCode);
  if (product !== ProductEnum.ACTIVE_TRADING) return { ...oneTime, ONLINE_REMITTANCE };
  // Without an SGD number this is an empty string, which then stands in the payee fields of each
  // regular bank.
  const accountNumber = getSGDAccountNumber(vaNumbers) ?? '';
  // Each bank becomes a pair of key and method, so that fromEntries files the method under the
  // same key as its tab.
  const regular = getFrequencyWiseTabs('REGULAR').map(
    (bank) => [bank.key, getRegularMethod(bank, strings, account, accountNumber)] as const,
  );
  // Regular methods are spread last, so a bank whose key equalled a one-time key would replace
  // that method.
  return { ...oneTime, ...Object.fromEntries(regular) };
}

/** A plan is paid in one sum, from a local bank. */
export function getSGAddTransferPlanMethodsData(
  strings: Translations,
  account: DepositAccountDetails,
): AddFundsMethodsData {
  // Passing false leaves the UEN row without its description, whatever the QR flag says elsewhere.
  const { PAYNOW, FAST_GIRO } = getOneTimeMethods(strings, account, false);
  return { PAYNOW, FAST_GIRO };
}

/**
 * Returns four methods with their keys kept in the type, which lets the callers destructure them
 * by name. Rows aren't dropped for lack of data: a field that the account doesn't have gives a row
 * with an undefined value.
 */
function getOneTimeMethods(
  strings: Translations,
  account: DepositAccountDetails,
  hasQrCode: boolean,
) {
  const {
    add_funds_screen: sections,
    add_fund_method_screen: labels,
    funding_instructions: texts,
  } = strings;
  const rows = getDetailRows(strings, account);
  const { currency, name, bank, accountNumber, swift } = rows;
  // Used by wire transfer and remittance. It is built here because getDetailRows offers the bank's
  // address but not the company's.
  const companyAddress = {
    key: 'companyAddress',
    label: labels.address_label_text,
    value: account.companyAddress,
    multiline: true,
  };
  const fees: InstructionItem = { kind: 'disclaimer', text: texts.bank_fees_text };
  // In the remittance entry the bank row keeps its key and label but prefers remittanceBankName.
  // Only null or undefined falls back to bankName there, so an empty string would be kept.
  return {
    PAYNOW: {
      label: 'PayNow',
      value: AddFundTransferType.PAYNOW,
      strings: sections.pay_now_section,
      details: [
        {
          key: 'uen',
          label: labels.uen_number_label_text,
          value: account.uen,
          description: hasQrCode ? texts.uen_message_text : undefined,
        },
      ],
      ...inSGD,
    },
    FAST_GIRO: {
      label: 'FAST/GIRO',
      value: AddFundTransferType.FAST_GIRO,
      strings: sections.fast_giro_section,
      details: [bank, name, accountNumber],
      ...inSGD,
    },
    WIRE_TRANSFER: {
      label: 'Wire transfer',
      value: AddFundTransferType.WIRE_TRANSFER,
      strings: sections.wire_transfer_section,
      details: [
        currency,
        name,
        companyAddress,
        bank,
        accountNumber,
        swift,
        rows.bankCode,
        rows.branchCode,
        rows.address,
      ],
      instructions: [fees],
    },
    ONLINE_REMITTANCE: {
      label: 'Online remittance',
      value: AddFundTransferType.OTHER,
      strings: sections.online_remittance_section,
      details: [
        currency,
        {
          key: 'businessName',
          label: labels.business_name_label_text,
          value: account.businessName,
        },
        { key: 'email', label: labels.email_label_text, value: account.email },
        { key: 'phoneNumber', label: labels.phone_number_label_text, value: account.phoneNumber },
        companyAddress,
        { ...bank, value: account.remittanceBankName ?? account.bankName },
        accountNumber,
        swift,
      ],
      instructions: [{ kind: 'points', points: texts.remittance_points }, fees],
    },
  } satisfies AddFundsMethodsData;
}

/**
 * Turns one bank tab into a method made of instructions alone: details stays empty and the
 * account's values sit in the accordion's fields. The value is FAST_GIRO for each bank, so it
 * doesn't tell which bank was chosen.
 */
function getRegularMethod(
  { key, title }: MethodTab,
  strings: Translations,
  account: DepositAccountDetails,
  accountNumber: string,
): AddFundsMethodData {
  const texts = strings.funding_instructions.regular;
  const labels = strings.forms.labels.add_funds;
  // The Partial type makes an unlisted title read as undefined, so the field falls back to
  // account.bankName and then to an empty string. The lookup goes by the tab's title, not its key,
  // so rewording a title can change the bank name shown.
  const listedNames: Partial<Record<string, string>> = SG_BROKERAGE_ACCOUNT.bankDisplayName;
  // This tab stands for no single bank, so it gets an extra image with a message, and its login
  // step says your_bank_text where the others name the tab's title.
  const isOtherBank = key === 'OTHER_BANKS';
  const picture: InstructionItem[] = isOtherBank
    ? [{ kind: 'image', src: Bank, message: texts.other_banks_text }]
    : [];
  // The step numbers are written by hand, so inserting a step means renumbering those after it.
  // The schedule hint has no number and follows step 3 as an addition to it.
  return {
    label: title,
    value: AddFundTransferType.FAST_GIRO,
    strings: '',
    details: [],
    instructions: [
      { kind: 'message', message: texts.note_text },
      ...picture,
      {
        kind: 'step',
        step: 1,
        label: texts.login_text,
        value: { bank: isOtherBank ? texts.your_bank_text : title },
      },
      { kind: 'step', step: 2, label: texts.payee_text },
      {
        kind: 'accordion',
        title: texts.payee_title,
        caption: texts.payee_caption,
        fields: [
          // It is picked from a list, so there is nothing to paste.
          {
            label: labels.recipient_bank_text,
            value: listedNames[title] ?? account.bankName ?? '',
            hideCopyText: true,
          },
          {
            label: labels.recipient_name_text,
            value: pickRowValue(account.recipientName, CURRENCIES.SGD),
          },
          { label: labels.recipient_acc_number_text, value: accountNumber },
          { label: texts.nickname_label, value: texts.nickname_text, isInstruction: true },
        ],
        footer: texts.payee_footer_text,
        footerHighlightedText: texts.currency_caution_text,
      },
      { kind: 'step', step: 3, label: texts.schedule_text },
      { kind: 'step', label: texts.schedule_hint_text },
      { kind: 'step', step: 4, label: texts.confirm_text },
      { kind: 'disclaimer', text: texts.disclaimer_text },
    ],
    ...inSGD,
  };
}
