import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { OTP_LENGTH } from '@/constants/limits';
import { useTranslations } from '@/localisation/context';
import { useStartFocus } from '@/ui/fields/useStartFocus';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIDs } from './testIds';

interface OtpInputProps {
  value: string;
  isWrong: boolean;
  autoFocus?: boolean;
  onChange: (code: string) => void;
  onSubmit: () => void;
}

/** What was typed or pasted into a text, wherever the cursor stood. */
function getAdded(text: string, before: string): string {
  let at = 0;
  while (at < before.length && text[at] === before[at]) at++;
  return text.slice(at, at + text.length - before.length);
}

const places = Array.from({ length: OTP_LENGTH }, (_, index) => index);

/**
 * A box for each digit over one single field, so that a code can also be pasted, and filled in by the phone
 * or the browser.
 */
export function OtpInput({ value, isWrong, autoFocus = true, onChange, onSubmit }: OtpInputProps) {
  const { input_label: label } = useTranslations().general.otp_section;
  const styles = useStyles();
  const input = useRef<TextInput>(null);
  // In a browser a sheet takes the focus when it opens, after its fields have had it.
  useStartFocus(input, { autoFocus });
  const [isFocused, setFocused] = useState(false);
  const next = Math.min(value.length, OTP_LENGTH - 1);

  const change = (text: string) => {
    const typedDigits = text.replace(/\D/g, '');
    // Behind a whole code another one begins: the last one was wrong.
    const isNext = value.length === OTP_LENGTH && typedDigits.length > OTP_LENGTH;
    const digits = isNext ? getAdded(typedDigits, value) : typedDigits;
    // A longer number is no code, nor is its beginning.
    if (digits.length > OTP_LENGTH) return;
    // A tap may have moved the field's own cursor, which nobody sees: what is typed comes last all the same.
    const isInside = digits.length === value.length + 1 && !digits.startsWith(value);
    const typed = isInside && digits.split('').find((digit, place) => digit !== value[place]);
    const code = typed ? value + typed : digits;
    if (code !== value) onChange(code);
  };
  return (
    <View style={styles.row}>
      {places.map((place) => (
        <View
          key={place}
          aria-hidden
          style={[
            styles.box,
            value.length > place && styles.filled,
            isFocused && place === next && styles.focused,
            isWrong && styles.wrong,
          ]}
        >
          {isFocused && place === value.length ? (
            <View style={styles.caret} />
          ) : (
            <ZUITextView variant="Price3-Reg" style={styles.digit}>
              {value[place]}
            </ZUITextView>
          )}
        </View>
      ))}
      <TextInput
        ref={input}
        testID={testIDs.OTP_INPUT_TEXT}
        aria-label={label}
        value={value}
        autoFocus={autoFocus}
        inputMode="numeric"
        autoComplete="one-time-code"
        enterKeyHint="done"
        caretHidden
        onChangeText={change}
        onSubmitEditing={onSubmit}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, fonts, radius, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s3 },
  box: {
    flex: 1,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: colors.B04,
    backgroundColor: colors.W02,
  },
  filled: { borderColor: colors.B05 },
  focused: { borderColor: colors.B07, boxShadow: `0 0 0 3px ${colors.primaryContainerLow}` },
  wrong: { borderColor: colors.R02 },
  caret: { width: 2, height: 24, backgroundColor: colors.B07 },
  digit: { fontFamily: fonts.primary.semiBold, ...fonts.figures },
  input: {
    ...StyleSheet.absoluteFill,
    // The boxes show the digits. The field stays there for fingers, paste menus and screen readers.
    color: 'transparent',
    backgroundColor: 'transparent',
    outlineWidth: 0,
  },
}));
