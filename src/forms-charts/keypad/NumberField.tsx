import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { type AssetClass, EQUITY } from '@/constants/trade';
import { FormField } from '@/forms-charts/form/FormField';
import { useLocale } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { acceptsNumber } from './acceptsNumber';
import { NumberInput, type NumberInputProps } from './NumberInput';

export const testIds = addPackage({
  ERROR_TEXT: 'error_text',
  SUB_LABEL_TEXT: 'sub_label_text',
  LABEL_TEXT: 'label_text',
  HELP_TEXT: 'help_text',
});

type InputProps = Omit<
  NumberInputProps,
  'value' | 'onChange' | 'error' | 'showValuePrefix' | 'showQtySuffix'
>;

interface NumberFieldProps extends InputProps {
  /** "quantity" is a number of shares; every other field an amount or a price. */
  name: string;
  assetClass?: AssetClass;
  label?: string;
  /** Smaller, beside the label. */
  subLabel?: string;
  helpText?: string;
  labelStyle?: StyleProp<ViewStyle>;
  labelProps?: ComponentProps<typeof ZUITextView>;
  /** Draws something before the label. */
  labelComponent?: () => ReactNode;
  /** The largest value that can be typed. */
  maxIntegerValue?: number;
  /** Takes the place of the field's own rule for what can be typed. */
  validateOnChange?: (text: string) => boolean;
  /** Gets each text that was taken. */
  onChangeValue?: (text: string) => void;
  considerTouchedForError?: boolean;
}

/** A number in a form. Its value is the text as typed. */
export function NumberField({
  name,
  assetClass = EQUITY,
  label,
  subLabel,
  helpText,
  labelStyle,
  labelProps,
  labelComponent,
  maxIntegerValue,
  validateOnChange,
  onChangeValue,
  tradeCurrency,
  ...rest
}: NumberFieldProps) {
  const styles = useStyles();
  const { defaultCurrency } = useLocale();
  const accepts = validateOnChange ?? ((text: string) => acceptsNumber(text, maxIntegerValue));
  return (
    <>
      <View style={[styles.labelRow, labelStyle]}>
        {labelComponent?.()}
        {label && (
          <ZUITextView
            upperCase
            color="B03"
            variant="Label4-Wide"
            testID={testIds.LABEL_TEXT}
            {...labelProps}
          >
            {label}
          </ZUITextView>
        )}
        {subLabel && (
          <ZUITextView color="B03" variant="Caption1-Reg" testID={testIds.SUB_LABEL_TEXT}>
            {subLabel}
          </ZUITextView>
        )}
      </View>
      {helpText && (
        <ZUITextView
          color="B04"
          variant="Caption1-Reg"
          testID={testIds.HELP_TEXT}
          style={styles.helpText}
        >
          {helpText}
        </ZUITextView>
      )}
      <FormField
        name={name}
        component={NumberInput}
        enableTouchedOnChange
        aria-label={label}
        showQtySuffix={assetClass === EQUITY && name === 'quantity'}
        showValuePrefix={name !== 'quantity'}
        tradeCurrency={tradeCurrency ?? defaultCurrency}
        validateOnChange={(text) => accepts(text as string)}
        onChangeValue={(text) => onChangeValue?.(text as string)}
        {...rest}
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  labelRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    marginBottom: spacing.s2,
  },
  helpText: { marginBottom: spacing.s2 },
}));
