import { AppText } from '@/ui/text/AppText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface FormCaptionProps {
  text: string;
  isOlder?: boolean;
  testID?: string;
}

/** The heading of a group of fields. */
export function FormCaption({ text, isOlder = false, testID }: FormCaptionProps) {
  const { colors } = useTheme();
  return isOlder ? (
    <AppText role="heading" variant="subtitle2" color={colors.B01} testID={testID}>
      {text}
    </AppText>
  ) : (
    <ZUITextView upperCase role="heading" variant="Label1-Wide" color="B01" testID={testID}>
      {text}
    </ZUITextView>
  );
}
