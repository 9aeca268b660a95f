import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';
import { darkTheme, lightTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';
import type { AdvisoryDisclaimer } from '@/wealth/catalogue/store/records';

interface CategoryDesclaimerProps {
  advisoryDisclaimerDetails?: AdvisoryDisclaimer;
  /** Of the older screens, which don't follow the system */
  screenTheme?: AppSupportedThemes;
}

/** What customers have to know about a group of portfolios before they choose one. */
export function CategoryDesclaimer({
  advisoryDisclaimerDetails,
  screenTheme,
}: CategoryDesclaimerProps) {
  if (!advisoryDisclaimerDetails?.text) return null;
  const note = <Note text={advisoryDisclaimerDetails.text} />;
  if (!screenTheme) return note;
  return (
    <ThemeProvider theme={screenTheme === AppSupportedThemes.DARK ? darkTheme : lightTheme}>
      {note}
    </ThemeProvider>
  );
}

function Note({ text }: { text: string }) {
  const styles = useStyles();
  return (
    <View style={styles.note}>
      <ZUIIcon source={Information} size={16} color="B03" />
      <ZUITextView variant="Caption1-Reg" color="B03" style={styles.text}>
        {text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing, radius }) => ({
  note: {
    flexDirection: 'row',
    gap: spacing.s2,
    marginBottom: spacing.s4,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  text: { flex: 1 },
}));
