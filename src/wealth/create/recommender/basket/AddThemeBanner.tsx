/*
 * Draws a dashed row with two separate targets: a wide button that calls onClick, and a tooltip
 * that explains what themes are for. The caller decides what adding a theme means; the banner
 * itself only logs that the tooltip was pressed. The look is applied both to the banner's own
 * styles and to the scope around its children.
 */
import { View } from 'react-native';

import { PlusHeavy } from '@/forms-charts/icons/PlusHeavy';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';
import { RECOMMENDER_EVENTS } from '@/wealth/create/recommender/events';
import type { Look } from '@/wealth/create/recommender/look';
import { RecText } from '@/wealth/create/recommender/RecText';
import { RecTooltip } from '@/wealth/create/recommender/RecTooltip';
import { basketTestIds } from '@/wealth/create/recommender/testIds';

interface AddThemeBannerProps {
  text: string;
  tooltip_caption: string;
  tooltip_desc: string;
  /**
   * Called by the button only; a press on the tooltip does not reach it.
   */
  onClick: () => void;
  componentTheme?: Look;
  /**
   * This flag and the next go into the tooltip's analytics event and change nothing in what is
   * drawn.
   */
  isDashboardFlow?: boolean;
  isViewBasket?: boolean;
}

/** Stands in a basket that has no themes. */
export function AddThemeBanner({
  text,
  tooltip_caption,
  tooltip_desc,
  onClick,
  componentTheme,
  isDashboardFlow,
  isViewBasket,
}: AddThemeBannerProps) {
  const isDark = componentTheme === 'dark';
  // The hook runs outside the ThemeScope below, hence the explicit dark theme. Without it the
  // border could take its colour from another theme than the button's icon and text.
  const styles = useStyles({ theme: isDark ? darkTheme : undefined });
  return (
    <ThemeScope isDark={isDark}>
      <View style={styles.banner}>
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          testID={basketTestIds.ADD_THEME_BUTTON}
          style={styles.button}
          onPress={onClick}
        >
          <ZUIIcon source={PlusHeavy} size={10} color="B07" />
          <RecText variant="subtitle3" tone="B07">
            {text}
          </RecText>
        </AnimatedRipple>
        <RecTooltip
          screenTheme={componentTheme}
          caption={tooltip_caption}
          description={tooltip_desc}
          onTooltipClick={() =>
            logAnalytics(RECOMMENDER_EVENTS.ADD_THEMES_TOOLTIP_CLICK(isDashboardFlow, isViewBasket))
          }
        />
      </View>
    </ThemeScope>
  );
}

/**
 * The button has flex 1 and its own padding, so the whole row up to the tooltip can be pressed.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingRight: spacing.s4,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.B04,
    borderRadius: radius.m,
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    padding: spacing.s3,
  },
}));
