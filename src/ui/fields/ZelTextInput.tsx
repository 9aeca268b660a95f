import type { ColorName } from '@/ui/theme/tokens';

import { type FieldStatus, TextField, type TextFieldProps } from './TextField';

interface ZelTextInputProps extends TextFieldProps {
  /** Shows a help icon beside the label. */
  onToolTipPress?: () => void;
}

function borderOf({ state, isFocused, isFilled }: FieldStatus): ColorName {
  if (state === 'error') return 'systemCriticalCritical';
  if (state === 'success') return 'systemPositiveOutline';
  if (state === 'disabled') return 'neutralContainerLow';
  if (isFocused) return 'primaryOutline';
  return isFilled ? 'materialContainerHighest' : 'materialOutline';
}

export const zelLook = (status: FieldStatus) => {
  const isDisabled = status.state === 'disabled';
  return {
    colors: {
      border: borderOf(status),
      background: isDisabled ? 'neutralContainerLow' : 'neutralOnNeutral',
      label: 'materialOnSurface',
      text: isDisabled ? 'neutralNeutral' : 'materialOnSurface',
      placeholder: isDisabled ? 'neutralOutline' : 'materialOutline',
    },
    radius: 8,
    variants: { label: 'Label-Regular-Lg', text: 'Body-Regular-Lg', info: 'Body-Regular-Sm' },
  } as const;
};

/** The text field of the second generation. */
export function ZelTextInput(props: ZelTextInputProps) {
  return <TextField {...props} look={zelLook} />;
}

export { ZelTextInput as BaseTextInputV2 };
