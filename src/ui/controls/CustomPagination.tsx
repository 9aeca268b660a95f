/*
 * Draws a row of dots for a set of pages, the active one as a flat bar and the others as faded
 * circles. The exported component only adds default styles; the row decides whether to show at
 * all, and each dot animates itself when its `active` flag changes. The page index comes from the
 * caller and is not kept here.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';

import { spacing } from '@/ui/theme/appTheme';

interface DotLook {
  activeDotColor?: string;
  inactiveDotColor?: string;
  inactiveDotOpacity?: number;
  inactiveDotScale?: number;
}

/**
 * The dot colours are not among these props, so the dots fall back on the defaults in
 * `PaginationDot`.
 */
interface CustomPaginationProps extends Pick<DotLook, 'inactiveDotOpacity' | 'inactiveDotScale'> {
  /**
   * Counts from 0. An index outside the row leaves every dot inactive.
   */
  activeDotIndex: number;
  dotsLength?: number;
  containerStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: StyleProp<ViewStyle>;
  inactiveDotStyle?: StyleProp<ViewStyle>;
}

/** The dots under a carousel. */
export function CustomPagination({
  containerStyle,
  activeDotStyle,
  inactiveDotStyle,
  ...rest
}: CustomPaginationProps) {
  return (
    <PaginationIndicator
      {...rest}
      containerStyle={[{ height: 60 }, containerStyle]}
      dotStyle={[styles.active, activeDotStyle]}
      inactiveDotStyle={[styles.inactive, inactiveDotStyle]}
    />
  );
}

interface PaginationIndicatorProps extends DotLook {
  activeDotIndex: number;
  dotsLength?: number;
  containerStyle?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
  inactiveDotStyle?: StyleProp<ViewStyle>;
}

/** A row of dots; nothing for a single page. */
function PaginationIndicator({
  activeDotIndex,
  dotsLength = 0,
  containerStyle,
  dotStyle,
  inactiveDotStyle,
  ...look
}: PaginationIndicatorProps) {
  // The default length of 0 also ends here, so a caller that gives no length sees nothing.
  if (dotsLength < 2) return null;
  // Screen readers skip the row. The index can serve as the key because a dot is nothing more than
  // its position.
  return (
    <View aria-hidden style={[styles.row, containerStyle]}>
      {Array.from({ length: dotsLength }, (_, index) => (
        <PaginationDot
          key={index}
          {...look}
          active={index === activeDotIndex}
          style={dotStyle}
          inactiveStyle={inactiveDotStyle}
        />
      ))}
    </View>
  );
}

interface PaginationDotProps extends DotLook {
  active: boolean;
  activeDotOpacity?: number;
  style?: StyleProp<ViewStyle>;
  inactiveStyle?: StyleProp<ViewStyle>;
}

/**
 * Shared by height and scale, so that both move with the same stiffness; width and opacity take
 * the default spring.
 */
const firm = { stiffness: 200 };

/** Springs between a bar and a small circle. */
function PaginationDot({
  active,
  activeDotColor = '#a2a2a2',
  inactiveDotColor = '#8b8b8b',
  activeDotOpacity = 1,
  inactiveDotOpacity = 0.4,
  inactiveDotScale = 0.6,
  style,
  inactiveStyle,
}: PaginationDotProps) {
  // Each measure springs to the target of the current state, but the colour switches at once.
  // Scale does not change the layout: with the defaults an inactive dot takes up 10 by 10 and is
  // drawn as 6 by 6, while the active one is 15 by 5 at full scale.
  const shape = useAnimatedStyle(() => ({
    width: withSpring(active ? 15 : 10),
    height: withSpring(active ? 5 : 10, firm),
    opacity: withSpring(active ? activeDotOpacity : inactiveDotOpacity),
    backgroundColor: active ? activeDotColor : inactiveDotColor,
    transform: [{ scale: withSpring(active ? 1 : inactiveDotScale, firm) }],
  }));
  return <Animated.View style={[styles.dot, style, shape, !active && inactiveStyle]} />;
}

const styles = {
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 30,
  },
  dot: {
    width: 7,
    height: 7,
    borderRadius: 3.5,
    marginHorizontal: spacing.xxxs,
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  active: { width: 15, height: 5, borderRadius: 5, backgroundColor: '#a2a2a2' },
  inactive: { width: 10, height: 10, borderRadius: 5, backgroundColor: '#8b8b8b' },
} as const;
