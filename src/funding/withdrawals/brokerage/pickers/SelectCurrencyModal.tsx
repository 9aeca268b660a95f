import type { WalletCurrencyEnum } from '@/constants/trade';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { ReportingCurrencyOption } from '@/ui/controls/ReportingCurrencyOption';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';

interface SelectCurrencyModalProps {
  title: string;
  visible: boolean;
  onDismiss: () => void;
  onSelect: (currency: WalletCurrencyEnum) => void;
  selectedCurrency: string;
  currencies: readonly { value: WalletCurrencyEnum; disabled: boolean }[];
}

export function SelectCurrencyModal({
  title,
  visible,
  onDismiss,
  onSelect,
  selectedCurrency,
  currencies,
}: SelectCurrencyModalProps) {
  return (
    <ZUIBottomSheetModal isVisible={visible} title={title} onDismiss={onDismiss}>
      <RadioGroup aria-label={title}>
        {currencies.map(({ value, disabled }) => (
          <ReportingCurrencyOption
            key={value}
            value={value}
            disabled={disabled}
            isSelected={value === selectedCurrency}
            onSelect={onSelect}
          />
        ))}
      </RadioGroup>
    </ZUIBottomSheetModal>
  );
}
