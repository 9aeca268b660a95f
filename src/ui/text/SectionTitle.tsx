import { useTheme } from '@/ui/theme/useTheme';

import { ZUITextView } from './ZUITextView';

interface SectionTitleProps {
  children: string;
  variant?: 'Label1-Wide' | 'Label2-Wide';
  testID?: string;
}

/** The head of a section of the home or of Discover. */
export function SectionTitle({ children, variant = 'Label1-Wide', testID }: SectionTitleProps) {
  const { spacing } = useTheme();
  return (
    <ZUITextView
      role="heading"
      variant={variant}
      upperCase
      testID={testID}
      style={{ marginHorizontal: spacing.s4, marginBottom: spacing.s2 }}
    >
      {children}
    </ZUITextView>
  );
}
