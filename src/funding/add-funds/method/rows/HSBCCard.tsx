/*
 * Draws a bordered card with a short text and a logo, both from the nudge in the stored deposit
 * bank details. Without details or a nudge it renders nothing, so a caller may place it
 * unconditionally.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { selectDepositBankDetails } from '@/store/portfolio/selectors';
import { AppImage } from '@/ui/images/AppImage';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** What the service has to say about the bank that holds our account, if anything. */
export function HSBCCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  const nudge = useAppSelector(selectDepositBankDetails)?.nudge;
  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (!nudge) return null;
  return (
    <View style={[styles.card, style]}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {nudge.description}
      </ZUITextView>
      <AppImage source={{ uri: nudge.imageSrc }} contentFit="contain" style={styles.logo} />
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    gap: spacing.s2,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
  },
  logo: { width: 78, height: 21 },
}));
