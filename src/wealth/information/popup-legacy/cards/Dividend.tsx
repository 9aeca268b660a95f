/*
 * Draws one payout figure below a caption that has a question-mark button beside it. The component
 * holds no tooltip itself: a press goes straight to the caller's handler, which decides what to
 * show.
 */
import { View } from 'react-native';

import { ic_question_circle as Question } from '@/forms-charts/icons/ic_question_circle';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { dividendTestIds as testIds } from '@/wealth/information/popup/cards/shared/testIds';
import type { DividendProps } from '@/wealth/information/popup/cards/shared/useMonthlyPayout';

import { CARD_THEMES } from './cardThemes';

/** A figure under its caption, which a tooltip explains. */
export function Dividend({
  caption,
  value,
  onPress,
  isThemeDark,
}: DividendProps & { isThemeDark: boolean }) {
  // The theme arrives as a boolean here, so it is turned back into a palette key. The ripple's
  // variant below is the opposite of the theme, a light ripple on dark and a dark one on light, so
  // that it stands out. The button holds only an icon, so the caption is also its label for screen
  // readers.
  const look = CARD_THEMES[isThemeDark ? 'dark' : 'light'];
  return (
    <View style={styles.figure}>
      <View style={styles.caption}>
        <AppText variant="caption3" color={look.label}>
          {caption}
        </AppText>
        <AnimatedRipple
          role="button"
          aria-label={caption}
          borderless
          centreRipple
          rippleRadius={20}
          throttleTime={0}
          variant={isThemeDark ? 'light' : 'dark'}
          testID={testIds.TOOLTIP_ICON_BUTTON}
          onPress={onPress}
        >
          <Question color={getColor(look.link)} testID={testIds.TOOLTIP_ICON} />
        </AnimatedRipple>
      </View>
      <AppText variant="headline2" color={look.value}>
        {value}
      </AppText>
    </View>
  );
}

/**
 * The caption and its button share a row, centred on each other, and the figure sits below them.
 */
const styles = {
  figure: { gap: spacing.xxxs },
  caption: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
} as const;
