/*
 * Draws a basket's header in two layers driven by one scroll offset. A fixed row holds the back
 * button, the small title and the caller's own content, and below it the large title rises with
 * the page. Positions follow the offset on the UI thread, while the change of colours and titles
 * hangs on a single flag, whether the page has scrolled at all. The offset is only read here;
 * whoever renders the header has to write it, as BasketPage does.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useTopInset } from '@/ui/bars/useTopInset';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { TITLE_TRANSLATE_Y } from '@/ui/tabs/BrandTabWrapper';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { motion, textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({
  HEADER_BACK_BUTTON: 'header_back_button',
  BASKET_HEADER_TITLE: 'basket_header_label_title',
});

export interface BundlesAnimatedAppBarProps {
  title: string;
  /** How far the page has scrolled. */
  offsetY: SharedValue<number>;
  showBackButton?: boolean;
  onBackPress?: () => void;
  /** false: it turns dark at once. */
  animate?: boolean;
  /** Under the title; it stays in sight. */
  BottomComponent?: ComponentType<{ scrolled: boolean }>;
  right?: ReactNode;
}

/** A basket's header. As soon as the page scrolls it turns dark, and the large title moves into the bar. */
export function BundlesAnimatedAppBar({
  title,
  offsetY,
  showBackButton = false,
  onBackPress,
  animate = true,
  BottomComponent,
  right,
}: BundlesAnimatedAppBarProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const { colors } = useTheme();
  const top = useTopInset();
  const backLabel = useBackLabel();
  const isFocused = useIsFocused();
  // The derived value is a boolean, so it changes only when the offset crosses 0 and not with each
  // frame. React state built on the raw offset would render the header all through a scroll.
  const scrolled = useSharedState(useDerivedValue(() => offsetY.get() > 0));
  // Moves up as far as the page has scrolled, but no further than TITLE_TRANSLATE_Y. A pull past
  // the top gives a negative offset, say -20, which counts as 0 and so can't push the title down.
  // As a transform it leaves the layout alone, so the header height that BasketPage measures stays
  // the same during a scroll.
  const rise = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.min(Math.max(offsetY.get(), 0), TITLE_TRANSLATE_Y) }],
  }));
  // Shared by the dark ground and the small title so that they fade in together. The duration
  // applies only on the way to dark; back at the top it is 0 and both vanish at once.
  const progress = {
    opacity: scrolled ? 1 : 0,
    transitionProperty: 'opacity',
    transitionDuration: animate && scrolled ? motion.duration.fast : 0,
  } as const;
  const oneLine = { numberOfLines: 1, maxFontSizeMultiplier: textScaling.controlLabel };

  // The status bar is set only while the screen is focused, because a screen left mounted beneath
  // another would go on imposing its light text. The ground and the lower part share the rise, so
  // their bottom edges stay together. The small title is hidden from screen readers since the
  // large one is already the heading, and stays so when merely transparent.
  return (
    <View pointerEvents="box-none" style={{ paddingTop: top }}>
      {isFocused && scrolled && <StatusBar translucent barStyle="light-content" />}
      <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.ground, rise]}>
        <Animated.View style={[{ flex: 1, backgroundColor: colors.header }, progress]} />
      </Animated.View>
      <ThemeScope isDark={scrolled}>
        <View style={styles.row}>
          {showBackButton && (
            <ZUIIconButton
              icon={CaretLeft}
              size={16}
              iconColor="B01"
              aria-label={backLabel}
              testID={testIds.HEADER_BACK_BUTTON}
              onPress={onBackPress}
            />
          )}
          <Animated.View aria-hidden style={[styles.smallTitle, progress]}>
            <ZUITextView {...oneLine} variant="ML-Wide">
              {title}
            </ZUITextView>
          </Animated.View>
          {right}
        </View>
      </ThemeScope>
      <Animated.View pointerEvents="none" style={[styles.lower, rise]}>
        <View style={[styles.largeTitle, scrolled && styles.hidden]}>
          {title !== '' && (
            <ZUITextView
              role="heading"
              numberOfLines={isTextLarge ? undefined : 1}
              variant="Price3-Reg"
              testID={testIds.BASKET_HEADER_TITLE}
            >
              {title}
            </ZUITextView>
          )}
        </View>
        {BottomComponent && <BottomComponent scrolled={scrolled} />}
      </Animated.View>
    </View>
  );
}

/**
 * largeTitle is at least as high as the largest rise, so at the end of it a title of that height
 * has made room and BottomComponent sits right under the row. hidden changes only the opacity,
 * because removing the title would pull BottomComponent up a second time. smallTitle fills the row
 * even while invisible, which keeps the caller's content at the right.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  ground: { backgroundColor: colors.G01 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s4,
    height: 48,
    paddingHorizontal: spacing.s4,
  },
  smallTitle: { flex: 1 },
  lower: { paddingHorizontal: spacing.s4 },
  largeTitle: { minHeight: TITLE_TRANSLATE_Y, justifyContent: 'center' },
  hidden: { opacity: 0 },
}));
