/*
 * Draws a tab bar in one of four looks on top of `TabStrip`. The variant selects colours and strip
 * styles from a table, while `drawItem` chooses between the plain, the capsule and the button item
 * for a tab. Two tabs can share the width, and then the strip doesn't scroll by default. No state
 * is kept here: the shown tab comes from the caller's navigation state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { TabItem, type TabItemProps, TabStrip, type TabStripProps } from './TabStrip';
import type { TabRoute } from './TabView';

interface TabBarProps<Route extends TabRoute> extends TabStripProps<Route> {
  variant?: 'capsule' | 'capsuleWithBg' | 'underline' | 'buttonView';
  /**
   * Read by `capsule` and `buttonView`; the other two looks ignore it.
   */
  bordered?: boolean;
  /** Lets two tabs share the width. */
  enableFixed?: boolean;
  /**
   * Works through `labelStyle`, as `isBold` does, so both count for `underline` and `buttonView`
   * only.
   */
  capitalizeLabel?: boolean;
  isBold?: boolean;
  /**
   * Goes to the box of a `buttonView` item, not to its text.
   */
  customLabelStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the strip's content in `underline` and `buttonView`; the capsule looks don't use it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Stands in place of the tab that is shown. */
  renderFocusedTabBarItem?: ReactNode;
  /** Called for the tab that is shown only. */
  onFocusedTabLongPress?: (tab: { route: Route }) => void;
}

/** The bar of the older screens, in four looks. */
export function TabBar<Route extends TabRoute>({
  variant = 'capsule',
  bordered = false,
  enableFixed = true,
  capitalizeLabel = true,
  isBold = false,
  customLabelStyle,
  containerStyle,
  renderFocusedTabBarItem,
  onFocusedTabLongPress,
  indicatorContainerStyle,
  style,
  testID,
  ...bar
}: TabBarProps<Route>) {
  const { colors, fonts } = useTheme();
  const styles = useStyles();
  const { index, routes } = bar.navigationState;
  // True for exactly two routes: with one or three the strip scrolls, whatever `enableFixed` says.
  const fixed = routes.length === 2 && enableFixed;
  const hasBackground = variant === 'capsuleWithBg';
  const label: StyleProp<TextStyle> = [
    styles.label,
    capitalizeLabel && styles.capitalized,
    isBold && { fontFamily: fonts.primary.bold },
  ];
  // `underline` leaves `renderIndicator` out, so the strip's own default applies. The other looks
  // set it to null and show the focus through the item's border and fill. `style` has to be merged
  // in each look, because it no longer is among the props passed on.
  const looks = {
    capsule: {
      activeColor: colors.B07,
      inactiveColor: colors.B07,
      renderIndicator: null,
      contentContainerStyle: styles.gaps,
      style: [styles.strip, bordered && styles.bordered, style],
    },
    capsuleWithBg: {
      activeColor: colors.primaryOnPrimary,
      inactiveColor: colors.B07,
      renderIndicator: null,
      contentContainerStyle: styles.gaps,
      style: [styles.strip, fixed && styles.fixedStrip, style],
    },
    underline: {
      activeColor: colors.B07,
      inactiveColor: colors.B03,
      labelStyle: label,
      contentContainerStyle: containerStyle,
      indicatorContainerStyle,
      style: [styles.strip, style],
    },
    buttonView: {
      activeColor: colors.B01,
      inactiveColor: colors.B01,
      renderIndicator: null,
      labelStyle: label,
      contentContainerStyle: [styles.gaps, containerStyle],
      style: [styles.strip, bordered && styles.bordered, style],
    },
  } satisfies Record<string, Partial<TabStripProps<Route>>>;

  // The replacement is checked first, so it works in every look. Only `undefined` means that there
  // is none: with `null` the focused tab is drawn as nothing.
  const drawItem = (item: TabItemProps<Route>) => {
    if (item.focused && renderFocusedTabBarItem !== undefined) return renderFocusedTabBarItem;
    if (variant === 'underline') return <TabItem {...item} />;
    if (variant === 'buttonView')
      return <ButtonBarItem {...item} fixed={fixed} customLabelStyle={customLabelStyle} />;
    return <TabBarItem {...item} fixed={fixed} withBackground={hasBackground} />;
  };
  // The order of the spreads sets who wins: the look goes over the settings above it, and the
  // caller's remaining props go over both. An `activeColor` from the caller therefore replaces the
  // one of the look.
  return (
    <View testID={testID} style={hasBackground && styles.page}>
      <TabStrip
        scrollEnabled={!fixed}
        renderTabBarItem={drawItem}
        onTabLongPress={(tab) => {
          // Compares the route objects themselves, not their keys, so the strip has to hand back
          // the very object that is in `routes`.
          if (tab.route === routes[index]) onFocusedTabLongPress?.(tab);
        }}
        {...looks[variant]}
        {...bar}
      />
    </View>
  );
}

interface BarItemProps<Route extends TabRoute> extends TabItemProps<Route> {
  /** One of two that share the width. */
  fixed?: boolean;
}

/**
 * Serves both capsule looks. Later styles win: a focused tab in `capsuleWithBg` keeps the border
 * and shadow of the active capsule, but its fill changes from `primaryContainerLow` to B07.
 */
function TabBarItem<Route extends TabRoute>({
  withBackground = false,
  fixed = false,
  ...item
}: BarItemProps<Route> & { withBackground?: boolean }) {
  const styles = useStyles();
  return (
    <TabItem
      {...item}
      style={[
        styles.capsule,
        fixed && styles.fixedCapsule,
        item.focused && styles.activeCapsule,
        item.focused && withBackground && styles.activeWithBackground,
        item.style,
      ]}
    />
  );
}

/**
 * Has a visible border and fill even without focus, unlike the capsule. `customLabelStyle` comes
 * after `item.style` and so has the last word.
 */
function ButtonBarItem<Route extends TabRoute>({
  fixed = false,
  customLabelStyle,
  ...item
}: BarItemProps<Route> & { customLabelStyle?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  return (
    <TabItem
      {...item}
      style={[
        styles.button,
        fixed && styles.fixedCapsule,
        item.focused && styles.activeButton,
        item.style,
        customLabelStyle,
      ]}
    />
  );
}

/**
 * The idle capsule has a transparent border of 1 point, so that it keeps its size when the focus
 * gives the border a colour.
 */
const useStyles = makeStyles(({ colors, radius, shadows, spacing }) => ({
  page: { paddingHorizontal: spacing.l },
  strip: { paddingVertical: spacing.s2 },
  bordered: { borderBottomWidth: 1, borderBottomColor: colors.B05 },
  fixedStrip: { padding: spacing.s1, borderRadius: radius.max, backgroundColor: colors.W02 },
  gaps: { gap: spacing.s2 },
  label: { textAlign: 'center' },
  capitalized: { textTransform: 'capitalize' },
  capsule: {
    minHeight: 32,
    borderWidth: 1,
    borderRadius: radius.max,
    borderColor: 'transparent',
  },
  fixedCapsule: { alignSelf: 'stretch' },
  activeCapsule: {
    borderColor: colors.B07,
    backgroundColor: colors.primaryContainerLow,
    boxShadow: shadows[1],
  },
  activeWithBackground: { backgroundColor: colors.B07 },
  button: {
    minHeight: 32,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: colors.B05,
    backgroundColor: colors.W02,
  },
  activeButton: { borderColor: colors.B07, backgroundColor: colors.primaryContainerLow },
}));
