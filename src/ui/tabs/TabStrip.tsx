/*
 * Draws a row of tabs and the slider that marks the chosen one. Each tab reports its layout into
 * shared state, and those boxes feed the slider, the scroll that centres the chosen tab and the
 * total width offered through the ref. The slider follows `position` on the UI thread, while
 * colours and centring follow `index`. A press goes back through `jumpTo`, so the strip changes
 * its chosen tab only once the caller passes a new `navigationState`.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { placeOf } from './placeOf';
import type { TabBarProps, TabRoute } from './TabView';

interface TabLabelProps<Route> {
  route: Route;
  focused: boolean;
  color: string;
}

/**
 * Tabs that have not been laid out yet count as 0, so the sum is complete only after the first
 * layout.
 */
interface TabStripHandle {
  getTabBarWidth: () => number;
}

export interface TabStripProps<Route extends TabRoute = TabRoute> extends TabBarProps<Route> {
  /**
   * Tabs as wide as they like, in a strip that scrolls. Otherwise they share the width, unless text is too large for
   * that.
   */
  scrollEnabled?: boolean;
  /**
   * Without a text the tab has no `aria-label`, and the plain label is empty.
   */
  getLabelText?: (tab: { route: Route }) => string | undefined;
  renderLabel?: (label: TabLabelProps<Route>) => ReactNode;
  renderIcon?: (icon: TabLabelProps<Route>) => ReactNode;
  /** Draws a whole tab; `TabItem` takes the same properties. */
  renderTabBarItem?: (item: TabItemProps<Route>) => ReactNode;
  /** Null for none. */
  renderIndicator?: ((tabWidths: Record<string, number>) => ReactNode) | null;
  onTabPress?: (tab: { route: Route }) => void;
  /**
   * When left out, the tab gets no long-press handler at all, rather than an empty one.
   */
  onTabLongPress?: (tab: { route: Route }) => void;
  activeColor?: string;
  inactiveColor?: string;
  pressColor?: string;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Styles the built-in slider only. Its animated width and `translateX` are applied afterwards
   * and win over the same properties here.
   */
  indicatorStyle?: StyleProp<ViewStyle>;
  indicatorContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<TabStripHandle>;
  testID?: string;
}

/**
 * Measured within the row, because the measured views are its direct children. `placeOf` works on
 * the same shape.
 */
interface Box {
  x: number;
  width: number;
}

export const titleOf = ({ route }: { route: TabRoute }) => route.title;
/**
 * `renderTabBarItem` is called as a plain function, not mounted as a component. Returning an
 * element gives `TabItem` its own place in the tree.
 */
const plainItem = <Route extends TabRoute>(item: TabItemProps<Route>) => <TabItem {...item} />;

/** The plain bar that all others are made of. */
export function TabStrip<Route extends TabRoute>({
  navigationState: { index, routes },
  position,
  jumpTo,
  scrollEnabled: isScrolling,
  getLabelText = titleOf,
  renderLabel,
  renderIcon,
  renderTabBarItem = plainItem,
  renderIndicator,
  onTabPress,
  onTabLongPress,
  activeColor,
  inactiveColor,
  pressColor,
  style,
  contentContainerStyle,
  tabStyle,
  labelStyle,
  indicatorStyle,
  indicatorContainerStyle,
  ref,
  testID,
}: TabStripProps<Route>) {
  const { colors } = useTheme();
  const isTextLarge = useLargeText();
  // An explicit false holds even with large text; only a missing value lets the text size decide.
  const scrollEnabled = isScrolling ?? isTextLarge;
  const scroll = useRef<ScrollView>(null);
  const [visibleWidth, setVisibleWidth] = useState(0);
  const [boxes, setBoxes] = useState<Record<string, Box>>({});
  // One box for each route, in route order, since `index` and `position` count that way. A tab not
  // yet measured gets an empty box, and boxes left over from removed routes are not read.
  const places = routes.map(({ key }) => boxes[key] ?? { x: 0, width: 0 });
  // There is no dependency list, so the handle is renewed with every drawing and sums the current
  // `places`, not those of the first one.
  useImperativeHandle(ref, () => ({
    getTabBarWidth: () => places.reduce((sum, { width }) => sum + width, 0),
  }));

  // The chosen tab comes to the middle.
  const { x, width } = places[index] ?? { x: 0, width: 0 };
  // With x 300, width 100 and a visible width of 320 the target is 300 + 50 - 160 = 190. A first
  // tab at x 0 and width 80 would give -120, which is held at 0. The dependencies are plain
  // numbers, so a drawing that leaves them equal does not pull back a strip the user has scrolled.
  useEffect(() => {
    if (scrollEnabled)
      scroll.current?.scrollTo({ x: Math.max(0, x + width / 2 - visibleWidth / 2) });
  }, [scrollEnabled, x, width, visibleWidth]);

  // Reading `position` here moves the slider during a swipe without drawing the component again.
  // At 0.25 between a tab at x 0, width 100 and one at x 100, width 60, the slider stands at x 25
  // and is 90 wide.
  const indicator = useAnimatedStyle(() => {
    const place = placeOf(position.get(), places);
    return { width: place.width, transform: [{ translateX: place.x }] };
  });

  // The indicator layer comes before the tabs and takes no touches, so presses reach the tabs. A
  // `renderIndicator` left undefined gives the built-in slider, while null removes the layer too.
  const strip = (
    <View role="tablist" {...arrowKeys('tab')} style={[styles.row, contentContainerStyle]}>
      {renderIndicator !== null && (
        <View pointerEvents="none" style={[styles.indicators, indicatorContainerStyle]}>
          {renderIndicator ? (
            renderIndicator(
              Object.fromEntries(routes.map(({ key }, i) => [key, places[i]?.width ?? 0])),
            )
          ) : (
            <Animated.View
              style={[styles.indicator, { backgroundColor: colors.B07 }, indicatorStyle, indicator]}
            />
          )}
        </View>
      )}
      {routes.map((route, i) => {
        // Follows the index and not the position, so colours switch at once while the slider is
        // still moving.
        const focused = i === index;
        const color = (focused ? activeColor : inactiveColor) ?? colors[focused ? 'B07' : 'B01'];
        // The measured view wraps the item, so tabs from a custom `renderTabBarItem` are measured
        // as well. Several tabs may report before the next drawing, hence the update builds on the
        // latest known boxes; spreading `boxes` itself would lose some of them.
        return (
          <View
            key={route.key}
            onLayout={({ nativeEvent: { layout } }) =>
              setBoxes((known) => ({ ...known, [route.key]: { x: layout.x, width: layout.width } }))
            }
            style={!scrollEnabled && styles.share}
          >
            {renderTabBarItem({
              route,
              focused,
              color,
              label: getLabelText({ route }),
              renderLabel,
              renderIcon,
              pressColor,
              labelStyle,
              style: tabStyle,
              // `onTabPress` runs before the jump and also for the tab that is already chosen.
              onPress: () => {
                onTabPress?.({ route });
                jumpTo(route.key);
              },
              onLongPress: onTabLongPress && (() => onTabLongPress({ route })),
            })}
          </View>
        );
      })}
    </View>
  );
  return (
    <View testID={testID} style={style}>
      {scrollEnabled ? (
        <ScrollView
          ref={scroll}
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          onLayout={({ nativeEvent }) => setVisibleWidth(nativeEvent.layout.width)}
          contentContainerStyle={styles.content}
        >
          {strip}
        </ScrollView>
      ) : (
        strip
      )}
    </View>
  );
}

export interface TabItemProps<Route extends TabRoute = TabRoute> extends TabLabelProps<Route> {
  label?: string;
  renderLabel?: (label: TabLabelProps<Route>) => ReactNode;
  renderIcon?: (icon: TabLabelProps<Route>) => ReactNode;
  pressColor?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  onLongPress?: () => void;
}

/**
 * A `renderLabel` that returns null or undefined falls back to the plain text; returning false
 * leaves the label out.
 */
export function TabItem<Route extends TabRoute>({
  route,
  focused,
  color,
  label,
  renderLabel,
  renderIcon,
  pressColor,
  labelStyle,
  style,
  onPress,
  onLongPress,
}: TabItemProps<Route>) {
  return (
    <AnimatedRipple
      role="tab"
      aria-label={label}
      aria-selected={focused}
      rippleColor={pressColor}
      scaleOnPress={false}
      throttleTime={0}
      style={[styles.tab, style]}
      onPress={onPress}
      onLongPress={onLongPress}
    >
      {renderIcon?.({ route, focused, color })}
      {renderLabel?.({ route, focused, color }) ?? (
        <ZUITextView
          variant="Sub3-Semi"
          numberOfLines={1}
          maxFontSizeMultiplier={textScaling.controlLabel}
          style={[{ color }, labelStyle]}
        >
          {label}
        </ZUITextView>
      )}
    </AnimatedRipple>
  );
}

/**
 * `content` and `row` grow so that a few narrow tabs still fill the scroll view. `share` gives the
 * tabs equal widths when they don't scroll.
 */
const styles = {
  content: { flexGrow: 1 },
  row: { flexDirection: 'row', flexGrow: 1 },
  share: { flex: 1 },
  tab: {
    flexGrow: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    outlineOffset: -2,
  },
  indicators: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  indicator: { position: 'absolute', bottom: 0, height: 2 },
} as const;
