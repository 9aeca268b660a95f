import { useState } from 'react';

import { NUMERIC_REGEX } from '@/constants/patterns';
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
export function AmountField({
  amount,
  onChange,
  error,
  isLocked,
  onBlur,
  ...field
}: AmountFieldProps) {
  /** They count for nothing, but without their point they would be typed as dollars. */
  const [cents, setCents] = useState('');
  const change = (text: string) => {
    if (!NUMERIC_REGEX.test(text)) return;
    const [whole = ''] = text.split('.');
    setCents(text.slice(whole.length));
    onChange(Number(whole.slice(0, MAX_DIGITS)));
  };
  const state = error ? 'error' : 'default';
  return (
    <ZUITextInput
      {...field}
      value={(amount || cents ? formatNumberWithCommas(amount) : '') + cents}
      placeholder="0"
      inputMode="numeric"
      isAmount
      state={isLocked ? 'disabled' : state}
      infoMessage={error}
      onChange={change}
      onBlur={(event) => {
        setCents('');
        onBlur?.(event);
      }}
    />
  );
}
