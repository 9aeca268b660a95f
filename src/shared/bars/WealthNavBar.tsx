/*
 * Fills `HomeBar` with a title in capitals whose colour follows the scroll offset. The offset goes
 * to `HomeBar` for the ground and is used here for the title, through the same `useScrolled`, so
 * both change at one threshold and with the same timing.
 */
import { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useSafeAreaTopInset } from '@/ui/bars/useTopInset';
import { ZUIAnimatedTextView } from '@/ui/text/ZUIAnimatedTextView';
import { textScaling } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { HomeBar } from './HomeBar';
import { useScrolled } from './useScrolled';

interface WealthNavBarProps {
  title?: string;
  offsetY: SharedValue<number>;
  showBackButton?: boolean;
  showNotification?: boolean;
  overlay?: boolean;
}

export function WealthNavBar({
  title,
  offsetY,
  showBackButton,
  showNotification,
  overlay,
}: WealthNavBarProps) {
  // Read outside the `ThemeScope` of `HomeBar`, so these colours don't change as the bar turns
  // dark. That is why the title needs both ends of its blend.
  const { colors, spacing } = useTheme();
  const statusBarHeight = useSafeAreaTopInset();
  const scrolled = useScrolled(offsetY);
  // The bar is dark then, in both themes.
  const [top, below] = [colors.B01, colors.etcWhiteFixed];
  const color = useAnimatedStyle(() => ({
    color: interpolateColor(scrolled.get(), [0, 1], [top, below]),
  }));
  // A missing or empty title passes `undefined`, which leaves the bar's left part to the back
  // button, if there is one.
  return (
    <HomeBar
      offsetY={offsetY}
      overlay={overlay}
      showAnimation={false}
      showBackButton={showBackButton}
      showNotificationButton={showNotification}
      statusBarHeight={statusBarHeight}
      titleComponent={
        title ? (
          <ZUIAnimatedTextView
            role="heading"
            variant="Label2-Wide"
            upperCase
            numberOfLines={2}
            maxFontSizeMultiplier={textScaling.tabBarAndBadge}
            style={[{ marginRight: spacing.s4, flexShrink: 1 }, color]}
          >
            {title}
          </ZUIAnimatedTextView>
        ) : undefined
      }
    />
  );
}
