import type { ColorName } from '@/ui/theme/tokens';

import { type FieldStatus, TextField, type TextFieldProps } from './TextField';

interface ZUITextInputProps extends TextFieldProps {
  showStateIcon?: boolean;
}

function borderOf({ state, isFocused }: FieldStatus): ColorName {
  if (state === 'error') return 'R02';
  if (state === 'success') return 'GR02';
  return state === 'default' && isFocused ? 'B03' : 'B06';
}

export const zuiLook = (status: FieldStatus) => {
  const text: ColorName = status.state === 'disabled' ? 'B04' : 'B01';
  return {
    colors: {
      border: borderOf(status),
      background: 'W02',
      label: text,
      text,
      placeholder: 'B04',
    },
    radius: 4,
    variants: { label: 'Caption4-Input', text: 'Body2-Reg', info: 'Caption2-Reg' },
  } as const;
};

/** The text field of the first generation. */
export function ZUITextInput(props: ZUITextInputProps) {
  return <TextField {...props} look={zuiLook} />;
}
