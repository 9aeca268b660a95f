import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { HKID_ALPHANUMERIC_REGEX, PARENTHESIS_WITH_INPUT_REGEX } from '@/constants/patterns';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { useTheme } from '@/ui/theme/useTheme';

import { getCheckCharacter, getTrimValue, joinNumber } from './hkidNumber';

interface HKIDNumberInputProps extends Omit<ComponentProps<typeof ZUIFormTextInput>, 'onChange'> {
  onChange: (value: string) => void;
  touched?: boolean;
}

/** The number of a Hong Kong identity card: a box for the number, one for its check character. */
export function HKIDNumberInput({
  label,
  value = '',
  onChange,
  error,
  touched = false,
  style,
  ...rest
}: HKIDNumberInputProps) {
  const { spacing } = useTheme();
  const number = getTrimValue(value);
  const check = getCheckCharacter(value);
  return (
    <View style={[{ flexDirection: 'row', gap: spacing.s2 }, style]}>
      <ZUIFormTextInput
        {...rest}
        label={label}
        value={number}
        // Room for a whole number that is pasted, with its blanks and brackets.
        maxLength={'AB 123456 (7)'.length}
        autoCapitalize="characters"
        autoCorrect={false}
        error={error || (touched && !HKID_ALPHANUMERIC_REGEX.test(value))}
        containerStyle={{ flex: 7 }}
        onChange={(text) => onChange(joinNumber(text, check))}
      />
      <ZUIFormTextInput
        {...rest}
        aria-label={`${label || rest['aria-label']} ( )`}
        label={label && ' '}
        placeholder=" "
        value={check}
        maxLength={1}
        autoCapitalize="characters"
        autoCorrect={false}
        error={touched && !PARENTHESIS_WITH_INPUT_REGEX.test(`(${check})`)}
        inputStyle={{ minWidth: 0, marginRight: 0, paddingLeft: 0, textAlign: 'center' }}
        containerStyle={{ flex: 1 }}
        // The brackets are ours to add: a typed one would end up inside the number.
        onChange={(text) => onChange(joinNumber(number, text.replace(/[()]/g, '')))}
      />
    </View>
  );
}
