import type { Currency } from '@/constants/countries';
import type { PaymentMethod } from '@/constants/money';
import type { RowValue } from '@/funding/add-funds/method/rows/rowValue';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';

/** Our account, as one customer pays into it. */
export interface DepositAccountDetails {
  accountNumber?: Readonly<Partial<Record<string, string>>>;
  recipientName?: RowValue;
  branchCode?: RowValue;
  uen?: string;
  bankName?: string;
  swiftCode?: string;
  companyAddress?: string;
  /** The BSB code in Australia. */
  bankCode?: string;
  bankAddress?: string;
  email?: string;
  phoneNumber?: string;
  businessName?: string;
  country?: string;
  remittancePostCode?: string;
  remittanceBankName?: string;
  referenceCode?: string;
}

export interface FundMethodRow {
  key: string;
  label: string;
  value?: RowValue;
  note?: string;
  multiline?: boolean;
  showCopy?: boolean;
  showMarginTop?: boolean;
}

interface Spaced {
  style?: { marginTop: number };
}

export type FundMethodField =
  | (FundMethodRow & { componentType: 'addFundRow' })
  | (Spaced & {
      componentType: 'currencyRadioInput';
      key: string;
      label: string;
      value: '';
      helperText?: string;
    })
  | (Spaced & {
      componentType: 'text';
      key: string;
      children: string;
      variant: TypescaleKey;
      color?: ColorName;
    })
  | { componentType: 'banner'; key?: string; message: string; type: 'danger' }
  | { componentType: 'refGuide' | 'ausWarning'; key?: string };

/** A step of a method in Hong Kong and Australia, or in Singapore a section of rows. */
export interface FundMethodStep<Field = FundMethodField> {
  key?: string;
  title: string;
  content: Field[];
}

export interface FundMethodData {
  key?: string;
  infoText: string;
  /** The transfer type that is confirmed. */
  value: PaymentMethod;
  /** A list is shown as numbered steps that open and close. */
  steps: FundMethodStep[] | FundMethodStep;
  supportedCurrencies: readonly Currency[];
  defaultCurrency: Currency;
}
