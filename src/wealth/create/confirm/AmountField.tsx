import { formatNumberWithCommas } from '@/localisation/amounts';
import type { TextFieldProps } from '@/ui/fields/TextField';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';

const MAX_DIGITS = 9;

interface AmountFieldProps extends Omit<TextFieldProps, 'value' | 'onChange'> {
  amount: number;
  onChange: (amount: number) => void;
  error?: string;
  isLocked?: boolean;
}

/** A planned deposit, in whole dollars. An empty field is 0. */
export function AmountField({ amount, onChange, error, isLocked, ...field }: AmountFieldProps) {
  const change = (text: string) => {
    // Cents that are pasted in must not become dollars.
    const [whole = ''] = text.split('.');
    onChange(Number(whole.replace(/\D/g, '').slice(0, MAX_DIGITS)));
  };
  const state = error ? 'error' : 'default';
  return (
    <ZUITextInput
      {...field}
      value={amount ? formatNumberWithCommas(amount) : ''}
      placeholder="0"
      inputMode="numeric"
      state={isLocked ? 'disabled' : state}
      infoMessage={error}
      onChange={change}
    />
  );
}
