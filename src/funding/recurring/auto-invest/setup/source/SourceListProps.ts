import type { PaymentMethod } from '@/funding/recurring/auto-invest/setup/paymentMethod';

/** The sources of one payment method. */
export interface SourceListProps {
  /** A mandate's id or a portfolio's, if one of this method is chosen */
  selectedId?: string;
  handleTransferFrom: (value: string, method: PaymentMethod) => void;
  /** For who has no cash portfolio yet */
  onCreatePlova: () => void;
}
