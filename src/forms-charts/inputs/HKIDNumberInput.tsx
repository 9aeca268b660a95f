import { type ComponentProps, useState } from 'react';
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
  onBlur,
  touched = false,
  style,
  ...rest
}: HKIDNumberInputProps) {
  const { spacing } = useTheme();
  const number = getTrimValue(value);
  const check = getCheckCharacter(value);
  // A whole number stays in the first box until it is left: the next key may correct its last sign.
  const [typed, setTyped] = useState('');
  const isTyped = typed !== '' && joinNumber(typed, '') === value;
  const shownCheck = isTyped ? '' : check;
  return (
    <View style={[{ flexDirection: 'row', gap: spacing.s2 }, style]}>
      <ZUIFormTextInput
        {...rest}
        label={label}
        value={isTyped ? typed : number}
        // Room for a whole number that is pasted, with its blanks and brackets.
        maxLength={'AB 123456 (7)'.length}
        autoCapitalize="characters"
        autoCorrect={false}
        error={error || (touched && !HKID_ALPHANUMERIC_REGEX.test(value))}
        containerStyle={{ flex: 7 }}
        onChange={(text) => {
          setTyped(text);
          onChange(joinNumber(text, shownCheck));
        }}
        onBlur={(event) => {
          setTyped('');
          onBlur?.(event);
        }}
      />
      <ZUIFormTextInput
        {...rest}
        aria-label={`${label || rest['aria-label']} ( )`}
        label={label && ' '}
        placeholder=" "
        value={shownCheck}
        maxLength={1}
        autoCapitalize="characters"
        autoCorrect={false}
        error={touched && !PARENTHESIS_WITH_INPUT_REGEX.test(`(${check})`)}
        inputStyle={{ minWidth: 0, marginRight: 0, paddingLeft: 0, textAlign: 'center' }}
        containerStyle={{ flex: 1 }}
        // The brackets are ours to add: a typed one would end up inside the number.
        onChange={(text) => onChange(joinNumber(number, text.replace(/[()]/g, '')))}
        onBlur={onBlur}
      />
    </View>
  );
}
