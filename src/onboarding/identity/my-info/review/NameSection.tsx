/*
 * Two name fields are drawn here, and the rule for a name that will do is kept beside them. The
 * parent owns both values; each field adds only a delayed copy, from which its error text is
 * chosen. The parent uses the same rule for its button, so the two can't disagree for long.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { NAME_VALIDATION, VALID_ASCII_RANGE } from '@/constants/patterns';
import { useTranslations } from '@/localisation/context';
import { SectionHeader } from '@/onboarding/identity/my-info/SectionHeader';
import type { TextFieldProps } from '@/ui/fields/TextField';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({ FIRST_NAME: 'first_name', LAST_NAME: 'last_name' });

/**
 * In milliseconds, counted from the last change.
 */
const ERROR_DELAY = 300;

/** The key of its error text; none for a name that will do. */
export function getNameError(name: string) {
  // The order decides which text is shown: "R2D2" and "" fail here, while "慧敏" passes and is
  // stopped by the next check.
  if (!NAME_VALIDATION.test(name)) return 'invalid_name_error';
  return VALID_ASCII_RANGE.test(name) ? undefined : 'invalid_characters_error';
}

interface NameSectionProps {
  firstName: string;
  lastName: string;
  setFirstName: (name: string) => void;
  setLastName: (name: string) => void;
}

/** The government knows a name as a whole: only its bearer can say which part is which. */
export function NameSection({ firstName, lastName, setFirstName, setLastName }: NameSectionProps) {
  const texts = useTranslations().forms.labels.new_personal_detail_screen;
  return (
    <View>
      <SectionHeader title={texts.name_caption} />
      <NameInput
        label={texts.legal_first_name_text}
        placeholder={texts.first_name_placeholder_text}
        autoComplete="given-name"
        testID={testIds.FIRST_NAME}
        value={firstName}
        onChange={setFirstName}
      />
      <NameInput
        label={texts.legal_last_name_text}
        placeholder={texts.last_name_placeholder_text}
        autoComplete="family-name"
        infoMessage={texts.one_name_text}
        testID={testIds.LAST_NAME}
        value={lastName}
        onChange={setLastName}
      />
    </View>
  );
}

function NameInput(field: TextFieldProps & { value: string }) {
  const { errors } = useTranslations();
  const { spacing } = useTheme();
  const { value } = field;
  // A name that came with a fault says so at once; an empty field waits for the customer.
  const [checked, setChecked] = useState(value || undefined);
  useEffect(() => {
    // An untouched empty field has checked undefined, which counts as "" here, so no timer starts.
    // Each change clears the timer of the one before.
    if (value === (checked ?? '')) return;
    const timer = setTimeout(() => setChecked(value), ERROR_DELAY);
    return () => clearTimeout(timer);
  }, [value, checked]);
  // Undefined means not checked yet; "" means that a checked name was cleared, which is an error.
  const error = checked === undefined ? undefined : getNameError(checked);
  return (
    <ZUITextInput
      {...field}
      containerStyle={{ marginBottom: spacing.s4 }}
      maxLength={60}
      autoCorrect={false}
      state={error && 'error'}
      infoMessage={error ? errors[error] : field.infoMessage}
    />
  );
}
