import type { TextFieldProps } from '@/ui/fields/TextField';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';

const MAX_NAME_LENGTH = 50;

/** What a portfolio is called: what was typed, or its own name where that is nothing. */
export const effectiveName = (typed: string | undefined, ownName: string) =>
  typed?.trim() || ownName;

interface NameFieldProps extends TextFieldProps {
  ownName: string;
  /** Undefined until the customer types. */
  value: string | undefined;
  isLocked?: boolean;
}

export function NameField({ ownName, value, isLocked = false, ...field }: NameFieldProps) {
  return (
    <ZUITextInput
      {...field}
      value={value ?? ownName}
      placeholder={ownName}
      maxLength={MAX_NAME_LENGTH}
      returnKeyType="done"
      state={isLocked ? 'disabled' : 'default'}
    />
  );
}
