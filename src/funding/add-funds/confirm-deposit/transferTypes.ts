import { COUNTRIES, type Country, CURRENCIES, type Currency } from '@/constants/countries';
import { AddFundTransferType, PAYMENT_TYPE } from '@/constants/money';

export interface TransferTypeOption {
  label: string;
  value: AddFundTransferType;
  method: 'BANK' | 'ONLINE';
  documentRequired: boolean;
}

const ONLINE_METHODS: readonly string[] = [
  ...Object.values(PAYMENT_TYPE.ONLINE_REMITTANCE),
  PAYMENT_TYPE.OTHER,
];

/** Money that comes through a remittance service doesn't carry its sender's name, so it needs a proof. */
export const isPaymentOnline = (method: string) => ONLINE_METHODS.includes(method);

const option = (label: string, value: AddFundTransferType): TransferTypeOption => ({
  label,
  value,
  method: isPaymentOnline(value) ? 'ONLINE' : 'BANK',
  documentRequired: isPaymentOnline(value),
});

export const SG_BANK_TRANSFERS = [
  option('PayNow', AddFundTransferType.PAYNOW),
  option('FAST/GIRO', AddFundTransferType.FAST_GIRO),
  option('Wire transfer', AddFundTransferType.WIRE_TRANSFER),
];

export const getTransferTypes = (country: Country, labels: { bank: string; other: string }) =>
  country === COUNTRIES.SG
    ? [
        ...SG_BANK_TRANSFERS,
        option('Revolut', AddFundTransferType.REVOLUT),
        option('InstaReM', AddFundTransferType.INSTAREM),
        option('TransferWise', AddFundTransferType.TRANSFERWISE),
        option(labels.other, AddFundTransferType.OTHER),
      ]
    : [option(labels.bank, AddFundTransferType.BANK_TRANSFER)];

const SGD_ONLY: readonly string[] = [AddFundTransferType.PAYNOW, AddFundTransferType.FAST_GIRO];

export const methodsFor = (currency: Currency, all: readonly TransferTypeOption[]) =>
  all.filter(({ value }) => currency === CURRENCIES.SGD || !SGD_ONLY.includes(value));

/** The method with this code if it is among them, else the first. */
export const getPaymentMethodInfo = (methods: readonly TransferTypeOption[], code: string) =>
  methods.find(({ value }) => value === code) ?? methods[0];
