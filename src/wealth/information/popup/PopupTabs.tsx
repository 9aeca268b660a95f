/*
 * Draws a scrollable bar of tabs and, below it, the card of the open tab. The tabs come from the
 * portfolio type, and usePopupTabs turns them and the props into what the bar needs, the open tab
 * and the props of its card. Which tab is open is controlled from outside through the props, so
 * the choice can outlast this component.
 */
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { tabsTestIds as testIds } from './shared/popupTestIds';
import { type PopupTabsProps, usePopupTabs } from './shared/usePopupTabs';
import { TransparentTabBar } from './TransparentTabBar';
import { useSelectPopupData } from './useSelectPopupData';

/** The tabs about a portfolio's data, over the open one's card. */
export function PopupTabs(props: PopupTabsProps) {
  const styles = useStyles();
  const { bar, open, card } = usePopupTabs(useSelectPopupData(props.portfolioType), props);
  // A type without tabs, such as the CUSTOM_USD case in the tests, has no open one, and then
  // neither bar nor body is drawn.
  if (!open) return null;
  return (
    <View testID={testIds.CONTAINER} style={styles.container}>
      <TransparentTabBar
        {...bar}
        scrollEnabled
        renderIndicator={null}
        style={styles.bar}
        contentContainerStyle={styles.tabs}
        tabStyle={styles.tab}
        renderLabel={({ route, focused }) => (
          <View testID={testIds.LABEL_CONTAINER} style={[styles.label, focused && styles.active]}>
            <ZUITextView
              variant="Sub3-Semi"
              color={focused ? 'B01' : 'B07'}
              testID={testIds.TAB_TITLE}
            >
              {route.title}
            </ZUITextView>
          </View>
        )}
      />
      <View
        role="tabpanel"
        aria-label={open.title}
        testID={testIds.BODY_CONTAINER}
        style={styles.body}
      >
        <open.component key={open.key} {...card} />
      </View>
    </View>
  );
}

/**
 * The inactive label has a transparent border of the same width as the active one, so the text
 * doesn't shift when focus moves. The bar's own indicator is switched off in favour of this
 * border.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  container: {
    flexGrow: 1,
    borderTopWidth: 1,
    borderTopColor: colors.B06,
    backgroundColor: colors.W02,
  },
  bar: { borderBottomWidth: 1, borderBottomColor: colors.B06 },
  tabs: { gap: spacing.s5, paddingHorizontal: spacing.s4 },
  tab: { paddingHorizontal: 0 },
  label: {
    flexGrow: 1,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  active: { borderBottomColor: colors.B01 },
  body: { minHeight: 50 },
}));
