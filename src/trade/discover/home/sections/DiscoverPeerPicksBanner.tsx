/*
 * Draws a pressable banner that leads to the peer picks screen. The whole surface is one button:
 * the arrow at its end is a picture without a press handler of its own. Texts come from the
 * translations, colours and spacing from the theme, so the caller passes nothing but an optional
 * test id and decides whether the banner appears.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as people } from '@/forms-charts/icons/phosphor/users-three';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DISCOVER_WITH_LOGO_EVENTS } from '@/services/analytics/tradeDiscover';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPrefixToID } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const testId = addPrefixToID('discover-peer-picks-banner');

/**
 * Built at module level, so the icon component keeps its identity between renders.
 */
const People = createIcon(people, phosphor);

export function DiscoverPeerPicksBanner({ testID = testId }: { testID?: string }) {
  const styles = useStyles();
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const texts = useActTranslations().discover_screen.peer_picks_banner;
  // Navigation is requested first and the click is logged after it.
  const open = () => {
    navigation.navigate(ActRoutes.PEER_PICKS_SCREEN);
    logAnalytics(DISCOVER_WITH_LOGO_EVENTS.peerPicksBannerClick());
  };
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      variant="blue"
      testID={testID}
      style={styles.banner}
      onPress={open}
    >
      <ZUIIcon source={People} size={36} color="B07" />
      <View style={styles.words}>
        <AppText variant="headline5" color={colors.B01}>
          {texts.caption}
        </AppText>
        <View style={styles.row}>
          <AppText variant="caption2" color={colors.B03} style={styles.words}>
            {texts.description}
          </AppText>
          <View style={styles.arrow}>
            <ZUIIcon source={ArrowRight} size={12} color="W01" />
          </View>
        </View>
      </View>
    </AnimatedRipple>
  );
}

/**
 * The words style serves twice: for the column beside the icon and for the description in its row.
 * In both places flex: 1 takes the width that is left, so a long text gives way to the arrow
 * instead of pushing it out.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    marginHorizontal: spacing.s4,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
  words: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  arrow: { padding: spacing.s1, borderRadius: radius.s, backgroundColor: colors.B07 },
}));
