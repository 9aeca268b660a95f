import { useTranslations } from '@/localisation/context';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { addPackage } from '@/ui/testIds';

import type { Contact } from './contact';

const testIds = addPackage({ EMAIL_INPUT: 'email_input' });

interface EmailFieldProps {
  contact: Contact;
  error?: string;
  autoFocus?: boolean;
  onChange: (changes: Partial<Contact>) => void;
}

export function EmailField({ contact, error, autoFocus, onChange }: EmailFieldProps) {
  const texts = useTranslations().editAccountDetails;
  return (
    <ZUIFormTextInput
      label={texts.email}
      value={contact.email}
      error={error}
      autoFocus={autoFocus}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      inputMode="email"
      testID={testIds.EMAIL_INPUT}
      onChange={(email) => onChange({ email })}
    />
  );
}
