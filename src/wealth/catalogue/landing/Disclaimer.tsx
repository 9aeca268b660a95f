import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';

const box = { padding: spacing.xxxxl, backgroundColor: getColor('N.3') };

/** The fine print at the end of a landing page. */
export function Disclaimer({ children }: { children: string }) {
  return (
    <AppText variant="caption1" color="N.14" centered style={box}>
      {children}
    </AppText>
  );
}
