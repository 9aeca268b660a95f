/*
 * Dresses `TabStrip` as a scrolling row of labels in capitals with a divider below. The strip
 * receives the caller's navigation state, and `renderLabel` draws a tab from its route and focus.
 * The strip's own indicator is switched off; the bottom border of the focused label takes its
 * place.
 */
import { View } from 'react-native';

import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { TabStrip, type TabStripProps } from './TabStrip';
import type { TabRoute } from './TabView';

/**
 * One id for all labels, so a test has to tell the tabs apart by their text.
 */
const BrandTabBarTestIds = addPackage({ TAB_BAR_TITLE: 'tab_bar_title' });

/** Labels in capitals, with a line under the tab that is shown. */
export function BrandTabBar<Route extends TabRoute>(bar: TabStripProps<Route>) {
  const { colors } = useTheme();
  const styles = useStyles();
  // The caller's props are spread first, so the scrolling, colours, styles and label set after
  // them can't be overridden from outside.
  return (
    <>
      <TabStrip
        {...bar}
        scrollEnabled
        pressColor={colors.G01}
        renderIndicator={null}
        style={styles.strip}
        tabStyle={styles.tab}
        renderLabel={({ route, focused }) => (
          <View style={[styles.label, focused && styles.focused]}>
            <ZUITextView
              upperCase
              variant="Label2-Wide"
              color={focused ? 'B01' : 'B07'}
              maxFontSizeMultiplier={textScaling.controlLabel}
              testID={BrandTabBarTestIds.TAB_BAR_TITLE}
            >
              {route.title}
            </ZUITextView>
          </View>
        )}
      />
      <ZUIDivider />
    </>
  );
}

/**
 * A label has its 1 point border in both states and only the colour changes, so nothing shifts
 * when the focus moves. Tabs are spaced by a margin instead of padding, which keeps the line from
 * reaching into the gaps.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  strip: { marginTop: spacing.s4, backgroundColor: colors.G01 },
  tab: { minHeight: 44, marginLeft: spacing.s4, paddingHorizontal: 0 },
  label: {
    flexGrow: 1,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
    backgroundColor: colors.G01,
  },
  focused: { borderBottomColor: colors.B01 },
}));
