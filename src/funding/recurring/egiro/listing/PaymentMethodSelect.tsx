import { RadioGroup } from '@/ui/controls/RadioGroup';
import type { IconSource } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

import { ChoiceCard } from './ChoiceCard';
import { paymentMethodSelectTestIds as ids } from './testIds';

interface PaymentMethodSelectProps<Key> {
  label: string;
  options: readonly { key: Key; title: string; icon: IconSource }[];
  selectedPaymentMethod?: Key;
  handlePaymentMethodPress: (key: Key) => void;
}

export function PaymentMethodSelect<Key extends string>({
  label,
  options,
  selectedPaymentMethod,
  handlePaymentMethodPress,
}: PaymentMethodSelectProps<Key>) {
  const { spacing } = useTheme();
  return (
    <RadioGroup aria-label={label} style={{ gap: spacing.s2 }}>
      {options.map(({ key, title, icon }) => (
        <ChoiceCard
          key={key}
          icon={icon}
          isSelected={key === selectedPaymentMethod}
          onPress={() => handlePaymentMethodPress(key)}
          testID={ids.PAYMENT_METHOD_CARD}
          checkboxTestID={ids.PAYMENT_METHOD_CHECKBOX}
        >
          <TextView variant="Title-Regular-Sm" testID={ids.PAYMENT_METHOD_TITLE}>
            {title}
          </TextView>
        </ChoiceCard>
      ))}
    </RadioGroup>
  );
}
