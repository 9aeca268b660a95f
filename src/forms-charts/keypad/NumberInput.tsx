import { type Ref, useId, useImperativeHandle, useRef } from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';

import { getCurrencySymbol } from '@/localisation/amounts';
import { type Components, Interpolate } from '@/localisation/interpolate';
import { FieldInfo } from '@/ui/fields/FieldInfo';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { useKeypadLabels } from './labels';
import { useNumpadContext } from './NumpadContext';
import { NumpadValue, type NumpadValueProps } from './NumpadValue';

export interface NumberInputProps extends NumpadValueProps {
  value?: string;
  onChange: (text: string) => void;
  /** May hold `<Link>…</Link>`, which leads to adding funds. */
  error?: string;
  /** Draw further tags of the error. */
  errorInterpolateComponents?: Components;
  /** Keeps the place of an error that isn't there yet. */
  errorSpacePlaceholder?: boolean;
  hideError?: boolean;
  /** Fills `{{value}}` in an error. */
  maxTradeValue?: string;
  navigateToAddFunds?: () => void;
  /** The number comes from the screen's keypad, not from the phone's. */
  isUsingNumpad?: boolean;
  inputRef?: Ref<{ focus: () => void }>;
  /** Unlike that of any other field on the keypad. */
  id?: unknown;
  tradeCurrency?: string;
  showValuePrefix?: boolean;
  showQtySuffix?: boolean;
  prefixText?: string;
  suffixText?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

/** An amount, a price or a number of shares with its sign and what is wrong with it. */
export function NumberInput({
  value = '',
  onChange,
  error = '',
  errorInterpolateComponents,
  errorSpacePlaceholder = false,
  hideError = false,
  maxTradeValue = '',
  navigateToAddFunds,
  isUsingNumpad = false,
  inputRef,
  id,
  tradeCurrency,
  showValuePrefix = false,
  showQtySuffix = false,
  prefixText,
  suffixText,
  containerStyles,
  ...rest
}: NumberInputProps) {
  const styles = useStyles();
  const labels = useKeypadLabels();
  const { setFocus } = useNumpadContext();
  const ownId = useId();
  const fieldId = id ?? ownId;
  const errorId = `${ownId}-error`;
  const input = useRef<TextInput>(null);
  useImperativeHandle(inputRef, () => ({
    focus: () => (isUsingNumpad ? setFocus?.(fieldId) : input.current?.focus()),
  }));

  const currency = getCurrencySymbol(tradeCurrency);
  const prefix = prefixText ?? (showValuePrefix ? currency : '');
  const unit = Number(value) === 1 ? labels.share : labels.shares;
  const suffix = suffixText ?? (showQtySuffix ? unit : '');
  const link = <ZUITextView variant="Caption1-Semi" color="B07" onPress={navigateToAddFunds} />;

  return (
    <View style={containerStyles}>
      {isUsingNumpad ? (
        <NumpadValue
          {...rest}
          id={fieldId}
          value={value}
          prefix={prefix}
          suffix={suffix}
          describedBy={errorId}
          onChange={onChange}
        />
      ) : (
        <ZUITextInput
          ref={input}
          value={value}
          placeholder={rest.placeholder}
          autoFocus={rest.autoFocus}
          testID={rest.testID}
          aria-label={rest['aria-label']}
          inputMode="decimal"
          state={error ? 'error' : 'default'}
          hideInfoMessage
          LeftComponent={prefix && <ZUITextView style={styles.prefix}>{prefix}</ZUITextView>}
          RightComponent={suffix && <ZUITextView style={styles.suffix}>{suffix}</ZUITextView>}
          onPressIn={rest.onPress}
          onChange={onChange}
          onBlur={rest.onBlur}
          onSubmitEditing={rest.onSubmitEditing}
        />
      )}
      {!hideError && (
        <View style={[error !== '' && styles.error, errorSpacePlaceholder && styles.errorSpace]}>
          <FieldInfo id={errorId} state="error" variant="Caption1-Reg">
            {error && (
              <Interpolate
                str={error}
                values={{ currencySign: currency, value: maxTradeValue }}
                components={{ Link: link, ...errorInterpolateComponents }}
              />
            )}
          </FieldInfo>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  prefix: { marginLeft: spacing.s3 },
  suffix: { marginRight: spacing.s3 },
  // Nearer than under a box.
  error: { marginTop: -spacing.s1, marginRight: spacing.s3 },
  errorSpace: { minHeight: spacing.s6 },
}));
