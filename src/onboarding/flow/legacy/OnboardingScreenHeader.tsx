import { StyleSheet, View } from 'react-native';

import { BackChevronIcon } from '@/forms-charts/icons/BackChevronIcon';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { useTranslations } from '@/localisation/context';
import { testIDs } from '@/onboarding/flow/headerTestIds';
import type { HeaderProps } from '@/onboarding/flow/OnboardingScreenHeader';
import { useStepBackKey } from '@/onboarding/flow/useStepBackKey';
import { HelpIconButton } from '@/shared/help/HelpIconButton';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useTopInset } from '@/ui/bars/useTopInset';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';
import { textScaling } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

const HEIGHT = 83;
/** Below this width, counted in text of the ordinary size, the longest word of a title has no room beside the buttons. */
const NARROW = 360;

/** The older design's header. Its badge opens the drawer. */
export function OnboardingScreenHeader({
  activeScreenConfig = {},
  icon: Badge,
  backPress,
  helpPress,
  toggleDrawer,
}: HeaderProps & { icon: IconComponent }) {
  const { title, subtitle, previousScreen, hideHeaderIcon, hideHelpIcon, staticHeaderIcon } =
    activeScreenConfig;
  const { drawer_label } = useTranslations().drawer_and_flow_screen;
  const backLabel = useBackLabel();
  const topInset = useTopInset();
  const isNarrow = useFrame().width / useTheme().fontScale < NARROW;
  useStepBackKey(previousScreen ? backPress : undefined);
  // A step without a title has a heading of its own.
  const hasSubtitle = Boolean(title && subtitle);
  const badge = <Badge testID={testIDs.HEADER_ICON} />;
  return (
    <View
      testID={testIDs.CONTAINER}
      style={[
        styles.bar,
        isNarrow && styles.tight,
        { minHeight: HEIGHT + topInset, paddingTop: topInset },
      ]}
    >
      <View testID={testIDs.LABELS_CONTAINER} style={styles.labels}>
        {Boolean(previousScreen) && (
          <AnimatedRipple
            role="button"
            aria-label={backLabel}
            testID={testIDs.BACK_BUTTON}
            style={styles.back}
            onPress={backPress}
          >
            <BackChevronIcon testID={testIDs.BACK_BUTTON_ICON} />
          </AnimatedRipple>
        )}
        <View testID={testIDs.TITLE_CONTAINER} style={styles.titles}>
          {Boolean(title) && (
            <AppText
              role="heading"
              variant={isNarrow ? 'subtitle2' : 'subtitle1'}
              color="N.15"
              maxFontSizeMultiplier={textScaling.controlLabel}
              testID={testIDs.TITLE_TEXT}
            >
              {title}
            </AppText>
          )}
          {hasSubtitle && (
            <AppText
              variant="caption2"
              color="N.14"
              testID={testIDs.SUB_TITLE_TEXT}
              style={styles.subtitle}
            >
              {subtitle}
            </AppText>
          )}
        </View>
      </View>
      {!hideHelpIcon && <HelpIconButton isFLoating={false} onPress={helpPress} />}
      {!hideHeaderIcon && (
        <View testID={testIDs.HEADER_ICON_CONTAINER} style={styles.badge}>
          {staticHeaderIcon ? (
            badge
          ) : (
            <AnimatedRipple role="button" aria-label={drawer_label} onPress={toggleDrawer}>
              {badge}
            </AnimatedRipple>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.l,
    backgroundColor: getColor('N.1'),
  },
  tight: { gap: 6, paddingRight: spacing.m },
  labels: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  back: { width: 44, height: 44, marginLeft: -17, alignItems: 'center', justifyContent: 'center' },
  titles: { flexShrink: 1, paddingVertical: spacing.xxs },
  subtitle: { marginTop: 2, textTransform: 'uppercase' },
  badge: { padding: 5, marginRight: -5 },
});
