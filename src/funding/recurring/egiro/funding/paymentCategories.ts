import { COUNTRIES, type Country, type Currency } from '@/constants/countries';
import { FundMethodKey } from '@/funding/add-funds/method/tables/methodKeys';

/** The quick way into PayNow. Its page has both the code and the UEN. */
const QR_CODE = 'QR_CODE';
export type PaymentOption = FundMethodKey | typeof QR_CODE;

export const toFundMethod = (option: PaymentOption) =>
  option === QR_CODE ? FundMethodKey.PAYNOW : option;

/** Ways to pay that are equally quick. "instant" holds linked bank accounts in place of options. */
export interface PaymentCategory {
  speed: 'instant' | 'minutes' | 'days';
  options: readonly PaymentOption[];
}

const { PAYNOW, FAST_GIRO, WIRE_TRANSFER, ONLINE_REMITTANCE } = FundMethodKey;
const { BANK_TRANSFER, BANK_TRANSFER_HK, BANK_TRANSFER_LOCAL } = FundMethodKey;
const inDays = (...options: PaymentOption[]): PaymentCategory => ({ speed: 'days', options });

const CATEGORIES: Record<Country, Partial<Record<Currency, readonly PaymentCategory[]>>> = {
  [COUNTRIES.SG]: {
    SGD: [
      { speed: 'instant', options: [] },
      { speed: 'minutes', options: [QR_CODE] },
      inDays(PAYNOW, FAST_GIRO, WIRE_TRANSFER, ONLINE_REMITTANCE),
    ],
    USD: [inDays(WIRE_TRANSFER, ONLINE_REMITTANCE)],
  },
  [COUNTRIES.HK]: { HKD: [inDays(BANK_TRANSFER_HK)], USD: [inDays(BANK_TRANSFER_HK)] },
  [COUNTRIES.AU]: {
    AUD: [inDays(BANK_TRANSFER_LOCAL, BANK_TRANSFER)],
    USD: [inDays(BANK_TRANSFER)],
  },
};

export const getPaymentCategories = (country: Country, currency: Currency, hasEgiro: boolean) =>
  (CATEGORIES[country][currency] ?? []).filter(({ speed }) => hasEgiro || speed !== 'instant');
