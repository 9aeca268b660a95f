import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface SectionTitleProps {
  children: string;
  testID?: string;
}

/** The head of a section of the home. */
export function SectionTitle({ children, testID }: SectionTitleProps) {
  const { spacing } = useTheme();
  return (
    <ZUITextView
      role="heading"
      variant="Label1-Wide"
      upperCase
      testID={testID}
      style={{ marginHorizontal: spacing.s4, marginBottom: spacing.s2 }}
    >
      {children}
    </ZUITextView>
  );
}
