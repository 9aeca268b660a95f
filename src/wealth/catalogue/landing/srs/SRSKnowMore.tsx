/*
 * Draws a pressable card with an icon, two texts and a caret, which opens the managed portfolios
 * FAQ. The press is logged first and then the FAQ route receives the address as its `url` param.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { MANAGED_PORTFOLIOS_FAQ_URL } from '@/constants/links';
import { ActRoutes } from '@/constants/routes';
import { CaretRightHeavy } from '@/forms-charts/icons/CaretRightHeavy';
import { HelpFilled } from '@/forms-charts/icons/HelpFilled';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { SRS_SCREEN_EVENTS } from './events';

/** Leads to the help centre's questions on managed portfolios. */
export function SRSKnowMore() {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { caption, description_text } = useTranslations().srs_screen.know_more_section;
  // The same address serves every customer: nothing from the portfolios or the calculator goes
  // into it.
  const open = () => {
    logAnalytics(SRS_SCREEN_EVENTS.faqClick);
    navigate(ActRoutes.FAQ, { url: MANAGED_PORTFOLIOS_FAQ_URL });
  };
  // With no label set, the accessible name comes from the texts inside. The screen's test relies
  // on this when it looks for a link named /New to SRS/i.
  return (
    <AnimatedRipple role="link" aria-label={undefined} style={styles.card} onPress={open}>
      <ZUIIcon source={HelpFilled} color="B07" />
      <View style={styles.texts}>
        <ZUITextView variant="Label3-Wide" color="B07" upperCase>
          {caption}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B01">
          {description_text}
        </ZUITextView>
      </View>
      <ZUIIcon source={CaretRightHeavy} size={12} color="B07" />
    </AnimatedRipple>
  );
}

/**
 * The texts take the width left between the two icons, so a long description wraps and the caret
 * stays at the right edge.
 */
const useStyles = makeStyles(({ colors, spacing, radius }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    margin: spacing.s4,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  texts: { flex: 1, gap: spacing.s1 },
}));
