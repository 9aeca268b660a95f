import { View } from 'react-native';

import { CheckboxAdapter } from '@/forms-charts/form/adapters/CheckboxAdapter';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { Announced } from '@/ui/feedback/Announced';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface ConfirmationInputProps {
  label: string;
  /** Empty until it is answered. */
  value?: boolean | '';
  error?: string;
  isOlder?: boolean;
  onChange: (isChecked: boolean) => void;
  /** A check box is never left, so pressing it counts as the visit. */
  onBlur: () => void;
  testID?: string;
}

/** A check box that can say why it must be ticked. */
export function ConfirmationInput({
  label,
  value,
  error,
  isOlder,
  onChange,
  onBlur,
  testID,
}: ConfirmationInputProps) {
  const { spacing } = useTheme();
  const onPress = (isChecked: boolean) => {
    onChange(isChecked);
    onBlur();
  };
  const box = { label, value: Boolean(value), testID, onPress };
  return (
    <View style={{ gap: spacing.s2 }}>
      {isOlder ? (
        <CheckboxAdapter {...box} backgroundColor="BT.5" />
      ) : (
        <CheckboxWithLabel {...box} labelProps={{ variant: 'Body2-Reg', color: 'B01' }} />
      )}
      {Boolean(error) && (
        <Announced>
          <ZUITextView variant="Caption1-Reg" color="R02">
            {error}
          </ZUITextView>
        </Announced>
      )}
    </View>
  );
}
