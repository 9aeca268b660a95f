import type { ReactNode } from 'react';
import { View } from 'react-native';

import { getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface AmountFieldProps {
  currency: string;
  /** With separators. */
  value: string;
  editable: boolean;
  error?: string;
  onChangeValue: (text: string) => void;
  onBlur?: () => void;
  testID?: string;
  /** What is said about the amount, under the field. */
  children?: ReactNode;
}

export function AmountField({
  currency,
  value,
  editable,
  error,
  onChangeValue,
  onBlur,
  testID,
  children,
}: AmountFieldProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  const state = error ? 'error' : 'default';
  return (
    <View style={styles.field}>
      <ZUITextInput
        label={general.amount_text}
        value={value}
        placeholder={editable ? '0.00' : undefined}
        inputMode="decimal"
        editable={editable}
        state={editable ? state : 'disabled'}
        infoMessage={error}
        testID={testID}
        LeftComponent={
          <ZUITextView variant="Body2-Reg" color={editable ? 'B01' : 'B04'} style={styles.sign}>
            {getCurrencySymbol(currency)}
          </ZUITextView>
        }
        onChange={onChangeValue}
        onBlur={onBlur}
      />
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  field: { gap: spacing.s2 },
  sign: { marginLeft: spacing.s3 },
}));
