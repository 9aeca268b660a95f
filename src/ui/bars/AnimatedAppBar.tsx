/*
 * Draws a header that shrinks as the content below scrolls: a large title slides up and fades
 * while a small copy of it fades in on the fixed row. The outer component turns the scroll offset
 * into one boolean and picks the theme from it; the inner one is rendered inside that theme scope.
 * Movement and fading come from Reanimated derived values and animated styles, so they need no
 * React render for each scrolled pixel.
 */
import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { useBackLabel } from './useBackLabel';
import { useTopInset } from './useTopInset';

/** What stays when the bar has collapsed, and one line of the large title under it. */
const BAR_HEIGHT = 48;
/**
 * Doubles as the default scroll threshold and as the title's height until it has been measured.
 */
const TITLE_HEIGHT = 32;

interface AnimatedAppBarProps {
  /** How far the content below has scrolled. */
  offsetY: SharedValue<number>;
  /** From this offset on the bar looks dark. Without it the bar stays light. */
  transitionOffset?: number;
  title?: string;
  /** Lines that the large title may take. More than one need an offset that goes as far. */
  titleLines?: number;
  showBackButton?: boolean;
  /** Goes back unless told otherwise. */
  onBackPress?: () => void;
  /**
   * Pass a stable component, not one created during render: React would take a new function for
   * another type and mount it afresh.
   */
  RightComponent?: ComponentType<{ scrolled: boolean }>;
  /**
   * Replaces the themed ground colour; a `backgroundColor` in `style` comes later in the array and
   * wins over both.
   */
  defaultBG?: string;
  headerTestId?: string;
  titleTestId?: string;
  style?: StyleProp<ViewStyle>;
}

/** A bar whose large title moves into it while the content scrolls. */
export function AnimatedAppBar({ transitionOffset, ...props }: AnimatedAppBarProps) {
  const { offsetY } = props;
  // The fallback of 32 doesn't darken anything, as the scope below also asks for a
  // `transitionOffset`. It still decides the `scrolled` that `RightComponent` gets.
  const threshold = transitionOffset ?? TITLE_HEIGHT;
  const isScrolled = useSharedState(useDerivedValue(() => offsetY.get() >= threshold));
  return (
    <ThemeScope isDark={transitionOffset !== undefined && isScrolled}>
      <Bar {...props} isScrolled={isScrolled} />
    </ThemeScope>
  );
}

interface BarProps extends Omit<AnimatedAppBarProps, 'transitionOffset'> {
  isScrolled: boolean;
}

/**
 * Kept apart from the outer component so that its hooks run below `ThemeScope`; a component can't
 * read a context that it provides itself.
 */
function Bar({
  offsetY,
  isScrolled,
  title,
  titleLines = 1,
  showBackButton = false,
  onBackPress,
  RightComponent,
  defaultBG,
  headerTestId,
  titleTestId,
  style,
}: BarProps) {
  // Outside a screen the context is undefined, where `useNavigation` could throw. The bar can thus
  // be drawn without a navigator, and the back button then relies on `onBackPress`.
  const navigation = useContext(NavigationContext);
  const top = useTopInset();
  const backLabel = useBackLabel();
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const [titleHeight, setTitleHeight] = useState(TITLE_HEIGHT);
  // Without a title, or with an empty one, there is nothing to collapse and the ground stays where
  // it is.
  const largeHeight = title ? titleHeight : 0;

  // Holds the travel between 0 and the large title's height, also when the content is pulled past
  // its top. With a height of 32, offsets of -10, 20 and 100 give 0, 20 and 32.
  const collapsed = useDerivedValue(() => Math.min(Math.max(offsetY.get(), 0), largeHeight));
  const ground = useAnimatedStyle(() => ({ transform: [{ translateY: -collapsed.get() }] }));
  // Fades out over the first half of the way: at height 32, a travel of 8 gives 1 - 16/32 = 0.5,
  // and 16 gives 0.
  const largeTitle = useAnimatedStyle(() => ({
    transform: [{ translateY: -collapsed.get() }],
    opacity: 1 - Math.min(1, (2 * collapsed.get()) / titleHeight),
  }));
  // Fades in over the second half, so the two titles are not seen together: at height 32, a travel
  // of 16 gives 0, 24 gives 0.5 and 32 gives 1.
  const smallTitle = useAnimatedStyle(() => ({
    opacity: Math.max(0, (2 * collapsed.get()) / titleHeight - 1),
  }));

  // The outer box keeps its full height while its parts are moved by transforms, so collapsing
  // doesn't lay out the content again. "box-none" lets touches through where the ground has slid
  // away. The top padding holds the place of the row, which is positioned absolutely and takes up
  // no room.
  return (
    <View testID={headerTestId} pointerEvents="box-none" style={{ paddingTop: top + BAR_HEIGHT }}>
      <Animated.View
        pointerEvents="none"
        style={[
          StyleSheet.absoluteFill,
          styles.ground,
          defaultBG !== undefined && { backgroundColor: defaultBG },
          style,
          ground,
        ]}
      />
      {title && (
        <Animated.View
          pointerEvents="none"
          style={[styles.largeTitle, largeTitle]}
          // A screen that is hidden in a browser measures 0.
          onLayout={({ nativeEvent }) => setTitleHeight(nativeEvent.layout.height || titleHeight)}
        >
          <ZUITextView
            role="heading"
            testID={titleTestId}
            variant="Price3-Reg"
            numberOfLines={isTextLarge ? undefined : titleLines}
          >
            {title}
          </ZUITextView>
        </Animated.View>
      )}
      <View pointerEvents="box-none" style={[styles.row, { top }]}>
        {showBackButton && (
          <ZUIIconButton
            icon={CaretLeft}
            size={16}
            iconColor="B01"
            aria-label={backLabel}
            onPress={onBackPress ?? navigation?.goBack}
          />
        )}
        <Animated.View aria-hidden pointerEvents="none" style={[styles.smallTitle, smallTitle]}>
          <ZUITextView
            variant="ML-Wide"
            numberOfLines={1}
            maxFontSizeMultiplier={textScaling.controlLabel}
          >
            {title}
          </ZUITextView>
        </Animated.View>
        {RightComponent && <RightComponent scrolled={isScrolled} />}
      </View>
    </View>
  );
}

/**
 * `smallTitle` fills the middle of the row even when there is no title, which keeps
 * `RightComponent` at the right edge.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  ground: { backgroundColor: colors.G01 },
  largeTitle: { minHeight: TITLE_HEIGHT, justifyContent: 'center', paddingHorizontal: spacing.s4 },
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
  },
  smallTitle: { flex: 1 },
}));
