/*
 * Dresses the general TabStrip as a row of bordered pills. Props from the caller are spread first
 * and the fixed ones follow, so a caller can't replace the label, the tab style or the scrolling.
 * No indicator is drawn, because the focused pill shows the selection by its own colours. The look
 * of the bar is open to callers through containerBackground, which comes last in the style list
 * and so wins over the default margin and background.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { TabStrip, type TabStripProps } from '@/ui/tabs/TabStrip';
import type { TabRoute } from '@/ui/tabs/TabView';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface TopMoversTabBarProps<Route extends TabRoute> extends TabStripProps<Route> {
  /** The bar's background and margins. */
  containerBackground?: StyleProp<ViewStyle>;
}

/** Tabs inside a card or section, each a small pill. */
export function TopMoversTabBar<Route extends TabRoute>({
  containerBackground,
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
        <View style={[styles.pill, focused && styles.selected]}>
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
 * The selected style changes colours only. Border width and padding stay those of the plain pill,
 * so that tabs don't shift when the focus moves.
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
  selected: { borderColor: colors.B07, backgroundColor: colors.B06 },
  label: { paddingVertical: spacing.s3 / 2, paddingHorizontal: spacing.s3 },
}));
