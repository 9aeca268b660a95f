import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';

const space = { paddingTop: spacing.xxxxl, paddingBottom: spacing.m, paddingHorizontal: spacing.l };

/** Opens a light block of a landing page. */
export function SectionHeading({ children }: { children: string }) {
  return (
    <AppText role="heading" variant="headline3" color="B.5" centered style={space}>
      {children}
    </AppText>
  );
}
