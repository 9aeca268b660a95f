import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { BulletList } from '@/ui/text/BulletList';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';
import { LANDING_SAND } from '@/wealth/catalogue/landing/blocks/landingColors';
import { LANDING_EVENTS } from '@/wealth/catalogue/landing/frame/events';

interface CustomUIAccessCardProps {
  /** "CUSTOM", or a theme. */
  type: string;
  onLearnMore: () => void;
}

/** How the ETFs are chosen, in three lines. */
export function CustomUIAccessCard({ type, onLearnMore }: CustomUIAccessCardProps) {
  const { customPage, theme } = useTranslations().landingPages;
  const { methodology_section: lines } = type === 'CUSTOM' ? customPage : theme;
  const learnMore = () => {
    onLearnMore();
    logAnalytics(LANDING_EVENTS.methodologyClick(type));
  };
  return (
    <View style={styles.card}>
      <BulletList
        variant="Sub2-Semi"
        lines={lines}
        markColor={LANDING_SAND}
        textStyle={{ color: getColor('N.1') }}
        style={styles.lines}
      />
      <AnimatedRipple role="link" aria-label={undefined} style={styles.link} onPress={learnMore}>
        <AppText variant="subtitle2" color={LANDING_SAND} underlined>
          {customPage.learn_more_cta}
        </AppText>
      </AnimatedRipple>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 215,
    gap: 33,
    paddingTop: 57,
    paddingBottom: spacing.xxl,
    paddingHorizontal: spacing.xxl,
    backgroundColor: legacyColors.BG_DARK_BLUE,
  },
  lines: { gap: 33 },
  link: { alignSelf: 'center', padding: spacing.xs },
});
