/*
 * Turns `TabStrip` into a compact scrolling bar without a slider, where the selected tab is shown
 * by the label's own border. The caller's properties are spread first, so the ones set here win
 * over them, among them `style`, `tabStyle` and `renderLabel`. Routes, position and press handlers
 * pass through untouched.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { TabStrip, type TabStripProps } from './TabStrip';
import type { TabRoute } from './TabView';

interface TopMoversTabBarProps<Route extends TabRoute> extends TabStripProps<Route> {
  /** The bar's background and margins. */
  containerBackground?: StyleProp<ViewStyle>;
  /**
   * Also the name of the style to use: "pill" picks `pill`, and `pillSelected` on top when
   * focused. A new variant needs both entries in the styles.
   */
  variant?: 'pill' | 'underline';
}

/** Tabs inside a card or section, each a small pill or a label with a line under it. */
export function TopMoversTabBar<Route extends TabRoute>({
  containerBackground,
  variant = 'pill',
  ...bar
}: TopMoversTabBarProps<Route>) {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <TabStrip
      {...bar}
      // Else they would share the width, whatever their labels.
      scrollEnabled
      pressColor={colors.G01}
      renderIndicator={null}
      style={[styles.bar, containerBackground]}
      tabStyle={styles.tab}
      renderLabel={({ route, focused }) => (
        <View style={[styles[variant], focused && styles[`${variant}Selected`]]}>
          <ZUITextView
            variant="Caption1-Reg"
            color={focused ? 'B07' : 'B03'}
            maxFontSizeMultiplier={textScaling.controlLabel}
            style={styles.label}
          >
            {route.title}
          </ZUITextView>
        </View>
      )}
    />
  );
}

/**
 * Both states of a variant have the same border width and differ in colour alone, so choosing a
 * tab does not shift its neighbours. The zero padding in `tab` replaces that of `TabItem`, leaving
 * the distances to `label` and the left margin.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  bar: { alignSelf: 'flex-start', marginLeft: spacing.s3, backgroundColor: colors.G01 },
  tab: { marginLeft: spacing.s2, paddingHorizontal: 0 },
  pill: {
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: spacing.s1,
    borderColor: colors.B06,
    backgroundColor: colors.G01,
  },
  pillSelected: { borderColor: colors.B07, backgroundColor: colors.B06 },
  underline: { borderBottomWidth: 2, borderBottomColor: 'transparent' },
  underlineSelected: { borderBottomColor: colors.B07 },
  label: { paddingVertical: spacing.s3 / 2, paddingHorizontal: spacing.s3 },
}));
