import { ZUITextButton, type ZUITextButtonProps } from '@/ui/press/ZUITextButton';
import { useTheme } from '@/ui/theme/useTheme';

/** A centred text button below a form's fields. */
export function FormLink({ containerStyle, ...button }: ZUITextButtonProps) {
  const { spacing } = useTheme();
  return (
    <ZUITextButton
      upperCase
      textVariant="Label2-Wide"
      containerStyle={[{ alignSelf: 'center', marginTop: spacing.s4 }, containerStyle]}
      {...button}
    />
  );
}
