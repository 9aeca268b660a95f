/*
 * Draws the top bar of the homes, with an optional back button, a title slot, notifications and
 * shortcuts to the tabs. One scroll offset drives two things: an animated value that blends the
 * background, and a plain boolean that switches the theme of what lies on it. Both rest on the
 * same threshold from `useScrolled`, so ground and icons turn together. The caller owns the offset
 * and passes in the status bar's height, which the bar adds to its own so that its colour reaches
 * the top edge.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, {
  FadeIn,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { UserFlags } from '@/constants/flags';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes, Routes } from '@/constants/routes';
import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as bell from '@/forms-charts/icons/phosphor/bell';
import * as house from '@/forms-charts/icons/phosphor/house';
import * as list from '@/forms-charts/icons/phosphor/list';
import { useTranslations } from '@/localisation/context';
import { COMMON_HOME_EVENTS } from '@/services/analytics/commonHomeEvents';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { selectUserFlag } from '@/store/user/selectors';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { APP_BAR_HEIGHT } from './constants';
import { isScrolledAt, useScrolled } from './useScrolled';

const testIds = addPackage({
  CONTAINER: 'home_bar_container',
  HOME_BUTTON: 'home_button',
  NOTIFICATIONS_BUTTON: 'notifications_button',
  MENU_BUTTON: 'menu_button',
  HEADER_BACK_BTN: 'header_back_button',
});

const Bell = createIcon(bell.regular, phosphor);
const House = createIcon(house.regular, phosphor);
const List = createIcon(list.regular, phosphor);

interface HomeBarProps {
  /**
   * Written by the scrolling page and only read here.
   */
  offsetY: SharedValue<number>;
  /** Lies over the content, which scrolls under it. */
  overlay?: boolean;
  /** Fades in with its screen. */
  showAnimation?: boolean;
  showBackButton?: boolean;
  showNotificationButton?: boolean;
  statusBarHeight: number;
  /**
   * Its colours are the caller's concern: styles computed outside don't follow the `ThemeScope` in
   * here. `WealthNavBar` therefore animates its title itself.
   */
  titleComponent?: ReactNode;
}

/** The bar of the homes. It turns navy once the page has scrolled. */
export function HomeBar({
  offsetY,
  overlay = false,
  showAnimation = false,
  showBackButton = false,
  showNotificationButton = false,
  statusBarHeight,
  titleComponent,
}: HomeBarProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const navigation = useNavigation();
  const backLabel = useBackLabel();
  // Brings the scroll state over from the UI thread as React state, since a theme can change only
  // with a render. It flips at the threshold, not with each offset: 20 still counts as the top, 21
  // as scrolled.
  const isScrolled = useSharedState(useDerivedValue(() => isScrolledAt(offsetY.get())));
  const scrolled = useScrolled(offsetY);
  const [top, below] = [colors.G01, colors.header];
  // Runs on the UI thread as `scrolled` moves, so the colour fades without rendering the bar
  // again.
  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(scrolled.get(), [0, 1], [top, below]),
  }));
  // The elements are created here but rendered inside the `ThemeScope` below, so the buttons take
  // `B01` from the scope. The colours read above belong to the theme outside it.
  const content = (
    <>
      <View style={styles.left}>
        {showBackButton && (
          <ZUIIconButton
            icon={CaretLeft}
            size={16}
            iconColor="B01"
            aria-label={backLabel}
            testID={testIds.HEADER_BACK_BTN}
            onPress={() => navigation.goBack()}
          />
        )}
        {titleComponent}
      </View>
      {showNotificationButton && <NotificationsButton />}
      {overlay && showBackButton && <TabButtons />}
    </>
  );
  // The padding keeps the content clear of the status bar, and `minHeight` counts both parts: a
  // status bar of 44 gives 44 + 48 = 92. Being a minimum, it lets a title of two lines make the
  // bar taller. `ground` comes last in the list, so its background wins over the styles before it.
  return (
    <Animated.View
      testID={testIds.CONTAINER}
      entering={showAnimation ? FadeIn : undefined}
      style={[
        styles.bar,
        overlay && styles.overlay,
        { minHeight: statusBarHeight + APP_BAR_HEIGHT, paddingTop: statusBarHeight },
        ground,
      ]}
    >
      <ThemeScope isDark={isScrolled}>{content}</ThemeScope>
    </Animated.View>
  );
}

/**
 * The dot is placed absolutely in a plain `View` around the button, so it sits at the top right
 * corner of the icon's box and takes no room in the row.
 */
function NotificationsButton() {
  const { navigate } = useAppNavigation();
  const texts = useTranslations().brand_refresh.homepage_screen;
  const styles = useStyles();
  const hasUnread = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.HAS_UNREAD_NOTIFICATIONS),
  );
  return (
    <View>
      <ZUIIconButton
        icon={Bell}
        iconColor="B01"
        aria-label={texts.notifications_cta}
        testID={testIds.NOTIFICATIONS_BUTTON}
        onPress={() => {
          // The click is logged and the trace started before the navigation, so that the trace
          // includes the opening of the screen.
          logAnalytics(COMMON_HOME_EVENTS.notificationClick());
          startTransaction(SENTRY_TRANSACTIONS.TRADE_NOTIFICATIONS);
          navigate(ActRoutes.NOTIFICATIONS);
        }}
      />
      {hasUnread && <View style={styles.dot} />}
    </View>
  );
}

/** For screens above the tabs, which are out of reach there. */
function TabButtons() {
  const { navigate } = useAppNavigation();
  const texts = useTranslations().bottom_tabs;
  return (
    <>
      <ZUIIconButton
        icon={House}
        iconColor="B01"
        aria-label={texts.home_label}
        testID={testIds.HOME_BUTTON}
        onPress={() => navigate(Routes.COMMON_HOME_TAB)}
      />
      <ZUIIconButton
        icon={List}
        iconColor="B01"
        aria-label={texts.menu_label}
        testID={testIds.MENU_BUTTON}
        onPress={() => {
          logAnalytics(COMMON_HOME_EVENTS.menuClick());
          // The menu is a screen nested in the dashboard, so it is reached by naming the dashboard
          // and passing the inner screen as a parameter.
          navigate(Routes.DASHBOARD, { screen: Routes.MENU });
        }}
      />
    </>
  );
}

/**
 * `overlay` takes the bar out of the layout, so the page below starts at the top and has to leave
 * room for it. `left` stretches even when empty, which keeps the buttons at the right edge, and
 * its `minHeight` holds the row's height without a title. `flex-end` lines everything up along the
 * bottom of the bar.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  bar: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: spacing.s5,
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s3,
  },
  overlay: { position: 'absolute', top: 0, zIndex: 98 },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 24 },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: colors.R02,
  },
}));
