/*
 * Draws the pop-up's tab bar and, beneath it, the card of the open tab. The shared hook turns the
 * data selected for the portfolio type into the bar's props, the open tab, the card's props and a
 * way to open a detail page. The theme picks the colours here and also travels on to the
 * composition pages.
 */
import { View } from 'react-native';

import type { NewPortfolioData } from '@/constants/portfolios';
import { AppText } from '@/ui/text/AppText';
import { getColor, radius, spacing } from '@/ui/theme/appTheme';
import { tabsTestIds as testIds } from '@/wealth/information/popup/shared/popupTestIds';
import { type PopupTabsProps, usePopupTabs } from '@/wealth/information/popup/shared/usePopupTabs';
import { TransparentTabBar } from '@/wealth/information/popup/TransparentTabBar';

import { POPUP_THEMES, type PopupTheme } from './popupThemes';
import { TABS, useSelectPopupData } from './useSelectPopupData';

export { testIds };

interface Props extends PopupTabsProps {
  theme: PopupTheme;
  initialData?: Partial<NewPortfolioData>;
}

/** The tabs about a portfolio's data as pills, over the open one's card. */
export function PopupTabs({ theme, ...props }: Props) {
  const isThemeDark = theme === 'dark';
  const { bar, open, card, openDetail } = usePopupTabs(useSelectPopupData(props.portfolioType), {
    ...props,
    isThemeDark,
  });
  const look = POPUP_THEMES[theme];
  const activePill = { backgroundColor: getColor(look.activePill) };
  // Without an open tab there is neither bar nor card. The return comes after the hook call, so
  // the order of hooks stays the same between renders.
  if (!open) return null;

  // Both composition pages take over the pop-up's theme.
  const navigateToComposition = () => openDetail({ ...open, routeParams: { isThemeDark } });
  const isComposition = open.key === TABS.COMPOSITION || open.key === TABS.THEME_COMPOSITION;
  // The card is keyed by tab, so changing tabs mounts a fresh one even if two tabs share a
  // component. Its onPress follows the spread and so replaces the card's own, which the other tabs
  // still get.
  return (
    <>
      <TransparentTabBar
        {...bar}
        scrollEnabled
        renderIndicator={null}
        contentContainerStyle={styles.tabs}
        tabStyle={styles.tab}
        renderLabel={({ route, focused }) => (
          <View testID={testIds.LABEL_CONTAINER} style={[styles.pill, focused && activePill]}>
            <AppText
              variant="button2"
              color={focused ? look.activeLabel : look.inactiveLabel}
              testID={testIds.TAB_TITLE}
            >
              {route.title}
            </AppText>
          </View>
        )}
      />
      <View
        role="tabpanel"
        aria-label={open.title}
        testID={testIds.BODY_CONTAINER}
        style={styles.body}
      >
        <open.component
          key={open.key}
          {...card}
          theme={theme}
          onPress={isComposition ? navigateToComposition : card.onPress}
        />
      </View>
    </>
  );
}

const styles = {
  tabs: { paddingHorizontal: spacing.s },
  tab: { paddingHorizontal: 0 },
  pill: { paddingHorizontal: spacing.xs, paddingVertical: spacing.xxs, borderRadius: radius.xxl },
  body: { minHeight: 50 },
} as const;
