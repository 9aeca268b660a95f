/*
 * Chooses the deposit methods for a country and returns them keyed by method. Hong Kong and
 * Australia are built here; any other country falls through to the Singapore tables, where
 * transferPlanEnable picks the shorter set. The rows that regions have in common come from
 * getDetailRows and are adjusted per method.
 */
import { COUNTRIES, type Country, CURRENCIES } from '@/constants/countries';
import { AddFundTransferType } from '@/constants/money';
import { ProductEnum } from '@/constants/products';
import type { DepositAccountDetails } from '@/funding/add-funds/method/tables/records';
import { interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/strings';

import { getDetailRows } from './detailRows';
import type { AddFundsMethodsData, VirtualAccount } from './records';
import { getSGAddFundsMethodsData, getSGAddTransferPlanMethodsData } from './singapore';

interface MethodOptions {
  transferPlanEnable?: boolean;
  currency?: string;
  showPayNowQrCode?: boolean;
  vaNumbers?: readonly VirtualAccount[];
  product?: ProductEnum;
}

export function getAddFundsMethodsData(
  country: Country,
  strings: Translations,
  account: DepositAccountDetails,
  {
    transferPlanEnable = false,
    currency = '',
    showPayNowQrCode = false,
    vaNumbers = [],
    product = ProductEnum.WEALTH,
  }: MethodOptions = {},
): AddFundsMethodsData {
  // The options matter only in places: currency is read for Hong Kong alone, and showPayNowQrCode,
  // vaNumbers and product only for Singapore without a transfer plan.
  if (country === COUNTRIES.HK) return getHKAddTransferPlanMethodsData(strings, account, currency);
  if (country === COUNTRIES.AU) return getAUAddFundsMethodsData(strings, account);
  return transferPlanEnable
    ? getSGAddTransferPlanMethodsData(strings, account)
    : getSGAddFundsMethodsData(strings, account, showPayNowQrCode, vaNumbers, product);
}

function getHKAddTransferPlanMethodsData(
  strings: Translations,
  account: DepositAccountDetails,
  currency: string,
): AddFundsMethodsData {
  const { add_funds: labels, transfer_plan } = strings.forms.labels;
  const { bank, name, bankCode, branchCode } = getDetailRows(strings, account);
  // Copies bank and name in order to add multiline, which other regions don't set on them. The
  // amount and recipientAccount rows carry no value.
  const details = [
    { key: 'amount', label: interpolate(transfer_plan.amount_text, { currency }) },
    { ...bank, multiline: true },
    { ...name, multiline: true },
    {
      key: 'recipientAccount',
      label: labels.recipient_acc_no_text,
      description: labels.recipient_acc_no_desc_text,
    },
  ];
  // FPS_PAYMENT holds the details array itself, while BANK_TRANSFER spreads it into a new one, so
  // adding the two codes gives it six rows and leaves FPS with four.
  return {
    FPS_PAYMENT: { label: 'FPS payment', value: 'FPS_PAYMENT', strings: '', details },
    BANK_TRANSFER: {
      label: 'Bank transfer',
      value: AddFundTransferType.BANK_TRANSFER,
      strings: '',
      details: [...details, bankCode, branchCode],
    },
  };
}

function getAUAddFundsMethodsData(
  strings: Translations,
  account: DepositAccountDetails,
): AddFundsMethodsData {
  const { currency, name, bank, bsb, swift, accountNumber, address } = getDetailRows(
    strings,
    account,
  );
  // Both entries share this, so they have the same value, BANK_TRANSFER, and can be told apart
  // only by their key in the result or by their details.
  const method = {
    label: 'Bank transfer',
    value: AddFundTransferType.BANK_TRANSFER,
    strings: strings.add_funds_screen.bank_transfer_section,
  };
  // The local entry has no currency row and fixes AUD as its default instead; the international
  // one starts with the currency row and sets no default.
  return {
    BANK_TRANSFER: {
      ...method,
      details: [currency, name, bank, bsb, swift, accountNumber, address, { key: 'ausWarning' }],
    },
    BANK_TRANSFER_LOCAL: {
      ...method,
      details: [name, bank, bsb, accountNumber],
      defaultValues: { currency: CURRENCIES.AUD },
    },
  };
}
