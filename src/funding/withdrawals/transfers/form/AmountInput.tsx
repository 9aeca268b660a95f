import { formatNumberInputWithCommas } from '@/localisation/amounts';

import { AmountField } from './AmountField';
import { FullTransferDisclaimerText, ShowTransferLimitText } from './amountTexts';
import { transferFormTestIDs as testIds } from './testIds';

interface AmountInputProps {
  /** With separators. */
  amount: string;
  currency: string;
  /** Only a part is typed. */
  editable: boolean;
  limit: number;
  error?: string;
  isTradeTransfer: boolean;
  onChangeAmount: (amount: string) => void;
  onBlur: () => void;
}

/** How much moves, and what is to be known about it. */
export function AmountInput({
  amount,
  currency,
  editable,
  limit,
  error,
  isTradeTransfer,
  onChangeAmount,
  onBlur,
}: AmountInputProps) {
  return (
    <AmountField
      currency={currency}
      value={amount}
      editable={editable}
      error={error}
      testID={testIds.TRANSFER_TO_AMOUNT}
      onChangeValue={(text) => onChangeAmount(formatNumberInputWithCommas(text))}
      onBlur={onBlur}
    >
      {editable ? (
        <ShowTransferLimitText currency={currency} limit={limit} />
      ) : (
        <FullTransferDisclaimerText isTradeTransfer={isTradeTransfer} />
      )}
    </AmountField>
  );
}
