import { autoInvestTestIds as ids } from '@/funding/recurring/auto-invest/testIds';
import {
  type AmountFault,
  type AmountSource,
  describeAmountFault,
} from '@/funding/recurring/instructions/amountRules';
import { formatNumberInputWithCommas, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { ZelTextInput } from '@/ui/fields/ZelTextInput';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

interface AmountFieldProps {
  /** Without thousands separators: they are only shown. */
  amount: string | number;
  currency: string;
  fault?: AmountFault;
  account?: AmountSource;
  isEditable: boolean;
  onChange: (amount: string) => void;
}

export function AmountField({
  amount,
  currency,
  fault,
  account,
  isEditable,
  onChange,
}: AmountFieldProps) {
  const { spacing } = useTheme();
  const strings = useTranslations();
  return (
    <ZelTextInput
      label={strings.brand_refresh.auto_invest_screen.setup_section.amount_label}
      value={formatNumberInputWithCommas(String(amount))}
      placeholder="0"
      keyboardType="decimal-pad"
      state={fault ? 'error' : 'default'}
      infoMessage={describeAmountFault(fault, strings, account)}
      LeftComponent={
        <TextView variant="Body-Regular-Lg" style={{ paddingLeft: spacing.s3 }}>
          {getCurrencySymbol(currency)}
        </TextView>
      }
      editable={isEditable}
      testID={ids.AMOUNT_INPUT}
      onChange={onChange}
    />
  );
}
