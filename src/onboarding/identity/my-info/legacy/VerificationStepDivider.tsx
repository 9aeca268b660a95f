/*
 * Draws a horizontal line with a small labelled pill in its middle, to part two alternatives.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

/**
 * The rule comes before the pill so that the pill is painted on top, and its background hides the
 * line behind the text.
 */
export function VerificationStepDivider() {
  const { general } = useTranslations();
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.divider}>
      <View style={styles.rule} />
      <View style={styles.pill}>
        <AppText variant="caption1" color={colors.B03}>
          {general.or_text}
        </AppText>
      </View>
    </View>
  );
}

/**
 * Being absolute, the rule takes no room, so the pill alone sets the height. The divider's
 * centring applies to both and keeps them on the same middle.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  divider: { alignItems: 'center', justifyContent: 'center', marginVertical: spacing.s8 },
  rule: { position: 'absolute', width: '95%', height: 1, backgroundColor: colors.B05 },
  pill: {
    paddingHorizontal: spacing.s3,
    paddingVertical: spacing.s1,
    borderRadius: 16,
    backgroundColor: colors.B06,
  },
}));
