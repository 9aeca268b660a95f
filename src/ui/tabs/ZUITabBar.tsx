/*
 * Draws the tabs of a header in a light or dark theme, with a count and a tag beside the label.
 * The outer component settles the theme, turning the shared dark flag into React state, and `Bar`
 * draws inside that theme. `Bar` then gives `TabStrip` its own labels, whose bottom border takes
 * the place of the slider.
 */
import { View } from 'react-native';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';

import { CountDot } from '@/ui/feedback/CountDot';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { TabStrip, type TabStripProps, titleOf } from './TabStrip';
import type { TabRoute } from './TabView';

const testIds = addPackage({ TAB_BAR: 'tab_bar', TAB_LABEL: 'tab_label' });

export interface ZUITabRoute extends TabRoute {
  /** In a badge at the label's corner. */
  count?: number;
  /** A word beside the label, such as "New". */
  tag?: string;
  /**
   * Greys the label, whether or not the tab is focused.
   */
  disabled?: boolean;
}

interface ZUITabBarProps<Route extends ZUITabRoute> extends Omit<TabStripProps<Route>, 'style'> {
  showTabBar?: boolean;
  /** For a header that turns dark while the page scrolls. */
  isDarkThemeAnimated?: SharedValue<boolean> | false;
  /**
   * Either flag is enough: the bar is dark when this or the animated one is true.
   */
  isDarkTheme?: boolean;
  /** Tabs as wide as their labels. */
  condensed?: boolean;
  capitalizeLabel?: boolean;
  containerStyle?: TabStripProps['style'];
}

/** The tabs under a collapsing header. */
export function ZUITabBar<Route extends ZUITabRoute>({
  isDarkThemeAnimated = false,
  isDarkTheme = false,
  showTabBar = true,
  ...props
}: ZUITabBarProps<Route>) {
  // Read outside the `ThemeScope` below, so `colors.header` comes from the surrounding theme and
  // not from the dark one.
  const { colors } = useTheme();
  // The derived value is made even when no shared value is given, and is then a constant false,
  // because hooks can't be called conditionally.
  const isHeaderDark = useSharedState(
    useDerivedValue(() => isDarkThemeAnimated !== false && isDarkThemeAnimated.get()),
  );
  // Has to stay below the hooks, or their number would change when the bar is shown or hidden.
  if (!showTabBar) return null;
  const isDark = isHeaderDark || isDarkTheme;
  return (
    <ThemeScope isDark={isDark}>
      <Bar {...props} background={isDark ? colors.header : undefined} />
    </ThemeScope>
  );
}

type BarProps<Route extends ZUITabRoute> = Omit<
  ZUITabBarProps<Route>,
  'showTabBar' | 'isDarkTheme' | 'isDarkThemeAnimated'
> & { background?: string };

/**
 * A component of its own so that its hooks run beneath the `ThemeScope`.
 */
function Bar<Route extends ZUITabRoute>({
  background,
  condensed: isCondensed = false,
  capitalizeLabel = true,
  getLabelText = titleOf,
  containerStyle,
  ...bar
}: BarProps<Route>) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  // Large text condenses the tabs too, since equal shares of the width could cut the labels.
  // `scrollEnabled` comes before the spread, so a caller can override it, while the tab style
  // follows `condensed` alone.
  const condensed = isCondensed || isTextLarge;
  return (
    <View
      testID={testIds.TAB_BAR}
      style={[containerStyle, background !== undefined && { backgroundColor: background }]}
    >
      <TabStrip
        scrollEnabled={condensed}
        {...bar}
        // A tab with a badge is named by all that it shows.
        getLabelText={(tab) => (tab.route.count || tab.route.tag ? undefined : getLabelText(tab))}
        renderIndicator={null}
        style={styles.strip}
        tabStyle={condensed ? styles.condensed : styles.tab}
        renderLabel={({ route, focused }) => {
          const color = focused ? 'B07' : 'B01';
          // A count of 0 shows no badge. `Boolean` is needed because a bare 0 would be rendered as
          // text outside a text element, which React Native rejects.
          return (
            <View style={[styles.label, focused && styles.focused]}>
              <ZUITextView
                variant="Sub3-Semi"
                color={route.disabled ? 'B04' : color}
                numberOfLines={1}
                maxFontSizeMultiplier={textScaling.controlLabel}
                testID={testIds.TAB_LABEL}
                style={capitalizeLabel && styles.capitals}
              >
                {getLabelText({ route })}
              </ZUITextView>
              {Boolean(route.count) && (
                <View style={styles.count}>
                  <CountDot count={route.count ?? 0} />
                </View>
              )}
              {route.tag && <ZelBadge text={route.tag} tone="secondary" style={styles.tag} />}
            </View>
          );
        }}
      />
      <View style={styles.divider} />
    </View>
  );
}

/**
 * `label` keeps a transparent border so that focus changes its colour and not its height. In
 * `tab`, `stretch` replaces the centring of `TabItem`, so the line spans the whole tab; condensed
 * tabs keep it as wide as their content.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  strip: { paddingHorizontal: spacing.s4 },
  tab: { minHeight: 46, paddingHorizontal: 0, alignItems: 'stretch' },
  condensed: {
    minHeight: 46,
    paddingHorizontal: 0,
    marginLeft: spacing.s1,
    marginRight: spacing.s4,
  },
  label: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  focused: { borderBottomColor: colors.B01 },
  capitals: { textTransform: 'capitalize' },
  count: { marginLeft: spacing.s1, marginBottom: spacing.s3 },
  tag: { alignSelf: 'center', marginLeft: spacing.s1 },
  divider: { width: '100%', height: 1, marginTop: 0.5, backgroundColor: colors.B05 },
}));
