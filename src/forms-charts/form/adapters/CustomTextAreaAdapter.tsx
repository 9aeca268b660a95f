/*
 * Frames a multiline text input, with its label sitting on the border and an error text below.
 * Typed text runs through `useTypedText` on its way to `onChange`, and the same hook decides what
 * the input shows. An error turns the border and the label red and marks the input as invalid.
 */
import { type Ref, useId } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { growText } from '@/platform/textSize';
import { FieldInfo } from '@/ui/fields/FieldInfo';
import { useTypedText } from '@/ui/fields/useTypedText';
import { AppText, textStyles } from '@/ui/text/AppText';
import { radius, spacing } from '@/ui/theme/appTheme';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

/**
 * `onChange` takes the text here instead of the native event, and `style` goes to the frame; the
 * input itself is styled through `inputStyle`.
 */
interface CustomTextAreaAdapterProps extends Omit<TextInputProps, 'onChange' | 'style'> {
  onChange?: (text: string) => void;
  label?: string;
  error?: string;
  disabled?: boolean;
  inputRef?: Ref<TextInput>;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** A box for longer texts in the older forms, with its label in the frame. */
export function CustomTextAreaAdapter({
  onChange,
  label,
  error,
  disabled = false,
  numberOfLines = 4,
  inputRef,
  style,
  inputStyle,
  labelStyle,
  value,
  onBlur,
  ...rest
}: CustomTextAreaAdapterProps) {
  // Stands between the `value` prop and the input: `read` handles each typed text before the
  // caller gets it, and `shown` is what the input displays.
  const entry = useTypedText(value);
  const { colors } = useTheme();
  const styles = useStyles();
  const infoId = useId();
  // Spread after `rest`, so a caller's own ARIA props can't break the link to the error text.
  const describedBy = { 'aria-invalid': Boolean(error), 'aria-describedby': infoId };
  return (
    <View>
      <View style={[styles.box, { borderColor: error ? colors.R02 : colors.B04 }, style]}>
        <AppText
          variant="caption1"
          color={error ? colors.R02 : colors.B03}
          style={[styles.label, labelStyle]}
        >
          {label}
        </AppText>
        <TextInput
          multiline
          autoCorrect={false}
          aria-label={label}
          editable={!disabled}
          numberOfLines={numberOfLines}
          textAlignVertical="top"
          onChangeText={(text) => onChange?.(entry.read(text))}
          onBlur={(event) => {
            // The entry is told first that the user has left, so the caller's handler runs after
            // it. `onBlur` is taken out of `rest`, which would otherwise replace this whole
            // handler.
            entry.leave();
            onBlur?.(event);
          }}
          maxFontSizeMultiplier={textScaling.body}
          style={growText([styles.input, inputStyle], textScaling.body)}
          {...rest}
          {...describedBy}
          value={entry.shown}
          ref={inputRef}
        />
      </View>
      <FieldInfo id={infoId} state="error" variant="Caption2-Reg">
        {error}
      </FieldInfo>
    </View>
  );
}

/**
 * The label is lifted by half of `spacing.m` to sit across the top border, and its background
 * hides the line behind the text. The box may grow from two to four times `spacing.xxxxl`.
 */
const useStyles = makeStyles(({ colors }) => ({
  box: {
    minHeight: 2 * spacing.xxxxl,
    maxHeight: 4 * spacing.xxxxl,
    padding: spacing.s,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  label: {
    position: 'absolute',
    zIndex: 1,
    top: -spacing.m / 2,
    left: spacing.xs,
    paddingHorizontal: spacing.xxxs,
    backgroundColor: colors.G01,
  },
  input: {
    ...textStyles.body1,
    flex: 1,
    padding: 0,
    color: colors.B01,
    backgroundColor: 'transparent',
    // The frame shows the focus. Browsers ignore the width of their own outline style.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
