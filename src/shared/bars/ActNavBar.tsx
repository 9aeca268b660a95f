/*
 * Draws the row of title, search field, notifications and menu that tops the brokerage's homes.
 * The content gets the scroll state from its caller in two forms: `scrolledAnimValue` blends the
 * title's colour gradually, while `scrolled` switches the theme of the controls in one step. Both
 * must come from the same offset, or title and icons end up in colours for different grounds.
 * `ActNavBar` puts the content on a gradient under the dark theme, whereas `HomeNavbar` uses it
 * bare and paints the ground itself.
 */
import { View } from 'react-native';
import { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { UserFlags } from '@/constants/flags';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as bell from '@/forms-charts/icons/phosphor/bell';
import * as list from '@/forms-charts/icons/phosphor/list';
import { useTranslations } from '@/localisation/context';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { selectUserFlag } from '@/store/user/selectors';
import { DevMenuButton } from '@/ui/press/DevMenuButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { ZUIAnimatedTextView } from '@/ui/text/ZUIAnimatedTextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, makeStyles, ThemeProvider, useTheme } from '@/ui/theme/useTheme';
import { HeaderGradient } from '@/ui/wrappers/HeaderGradient';

import { DiscoverSearchInput } from './DiscoverSearchInput';

const actNavBarTestIDs = addPackage({
  CONTAINER: 'act_nav_bar',
  SEARCH_BAR: 'search_bar',
  NOTIFICATION_ICON: 'notification_icon',
  HAMBURGER_CTA: 'hamburger_cta',
});

/**
 * Made once at module level, so that renders pass on the same icons instead of building new ones.
 */
const Bell = createIcon(bell.regular, phosphor);
const UnreadBell = createIcon(bell.fill, phosphor);
const Menu = createIcon(list.regular, phosphor);

interface ActNavBarContentProps {
  /**
   * Without a title, or with an empty one, the heading is left out and the controls take the full
   * width.
   */
  title?: string;
  /** The page has left its top, and the bar is navy. */
  scrolled?: boolean;
  /** From 0 to 1 while it turns. */
  scrolledAnimValue: SharedValue<number>;
  showMenu?: boolean;
  testID?: string;
  searchTestID?: string;
}

/** What the bar of the brokerage's homes holds: title, search and notifications. */
export function ActNavBarContent({
  title,
  scrolled = false,
  scrolledAnimValue,
  showMenu = true,
  testID = actNavBarTestIDs.CONTAINER,
  searchTestID,
}: ActNavBarContentProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  // The two ends of the title's colour: 0 gives `B01`, 1 gives the fixed white, and 0.5 lies
  // halfway between them. The blend follows the shared value without a new render.
  const [top, below] = [colors.B01, colors.etcWhiteFixed];
  const color = useAnimatedStyle(() => ({
    color: interpolateColor(scrolledAnimValue.get(), [0, 1], [top, below]),
  }));
  // Kept apart from the title because these go into the `ThemeScope` below, where `B01` follows
  // `scrolled`. The title is coloured by its animated style instead, so that it can fade.
  const controls = (
    <View style={styles.controls}>
      <View testID={actNavBarTestIDs.SEARCH_BAR} style={styles.search}>
        <DiscoverSearchInput testID={searchTestID} />
      </View>
      <NotificationsButton />
      {showMenu && <MenuButton />}
      <DevMenuButton />
    </View>
  );
  return (
    <View testID={testID} style={styles.bar}>
      {Boolean(title) && (
        <ZUIAnimatedTextView
          role="heading"
          variant="Price3-Reg"
          numberOfLines={1}
          maxFontSizeMultiplier={1}
          style={color}
        >
          {title}
        </ZUIAnimatedTextView>
      )}
      <ThemeScope isDark={scrolled}>{controls}</ThemeScope>
    </View>
  );
}

/** The same on the brand's gradient, above a page with rounded corners. */
export function ActNavBar({
  pageBgColor,
  ...bar
}: ActNavBarContentProps & { pageBgColor?: string }) {
  // The provider has to stand above `ActNavBarContent`, since the `useTheme` in there reads the
  // theme that surrounds it. Called at this level, the hook would still see the outer theme.
  return (
    <HeaderGradient variant="up" pageBgColor={pageBgColor}>
      <ThemeProvider theme={darkTheme}>
        <ActNavBarContent {...bar} />
      </ThemeProvider>
    </HeaderGradient>
  );
}

function NotificationsButton() {
  const navigation = useAppNavigation();
  const { notifications_cta } = useTranslations().brand_refresh.homepage_screen;
  // Unread notifications show as a filled bell here; the button in `HomeBar` keeps its bell and
  // adds a dot.
  const hasUnread = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.HAS_UNREAD_NOTIFICATIONS),
  );
  return (
    <ZUIIconButton
      icon={hasUnread ? UnreadBell : Bell}
      iconColor="B01"
      aria-label={notifications_cta}
      testID={actNavBarTestIDs.NOTIFICATION_ICON}
      maxRippleRadius={20}
      hitSlop={10}
      onPress={() => {
        // Started before navigating, so that the trace includes the opening of the screen.
        startTransaction(SENTRY_TRANSACTIONS.TRADE_NOTIFICATIONS);
        navigation.navigate(ActRoutes.NOTIFICATIONS);
      }}
    />
  );
}

function MenuButton() {
  const navigation = useAppNavigation();
  const { menu_label } = useTranslations().bottom_tabs;
  return (
    <ZUIIconButton
      icon={Menu}
      iconColor="B01"
      aria-label={menu_label}
      testID={actNavBarTestIDs.HAMBURGER_CTA}
      maxRippleRadius={20}
      hitSlop={10}
      onPress={() => navigation.navigate(ActRoutes.DRAWER)}
    />
  );
}

/**
 * Two nested `flex: 1` share out the width: the controls take what the title leaves, and the
 * search field takes what the buttons leave. The height is fixed at 48, which is why the title is
 * held to one line and doesn't grow with the system's font size.
 */
const useStyles = makeStyles(({ spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    height: 48,
    paddingHorizontal: spacing.s4,
  },
  controls: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s4 },
  search: { flex: 1 },
}));
