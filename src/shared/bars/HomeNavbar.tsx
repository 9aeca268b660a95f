/*
 * Puts `ActNavBarContent` on a ground that changes colour with the page's scroll offset, and sets
 * the status bar's style to match. From the offset it derives a boolean for theme and status bar
 * and a timed 0 to 1 for the colours, and hands both to the content.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import { useTopInset } from '@/ui/bars/useTopInset';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { useTheme } from '@/ui/theme/useTheme';

import { ActNavBarContent } from './ActNavBar';

interface HomeNavbarProps {
  title: string;
  /** How far the page has been scrolled. */
  offsetY: SharedValue<number>;
  testID?: string;
  searchTestID?: string;
}

/** The bar of the brokerage's tabs. It turns navy as soon as the page scrolls. */
export function HomeNavbar({ title, offsetY, ...testIDs }: HomeNavbarProps) {
  const { colors, isDark } = useTheme();
  const paddingTop = useTopInset();
  // Tabs can stay mounted while another one is shown, so only the focused one may render a
  // `StatusBar`; otherwise a hidden tab could decide the style.
  const isFocused = useIsFocused();
  // Compares with 0 and not with the threshold of 20 that `HomeBar` uses: an offset of 1 already
  // counts. A negative offset, as when a page is pulled down past its top, doesn't.
  const isScrolled = useSharedState(useDerivedValue(() => offsetY.get() > 0));
  const scrolled = useDerivedValue<number>(() => withTiming(offsetY.get() > 0 ? 1 : 0));
  const [top, below] = [colors.G01, colors.header];
  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(scrolled.get(), [0, 1], [top, below]),
  }));
  return (
    <Animated.View style={[{ paddingTop }, ground]}>
      {isFocused && (
        <StatusBar translucent barStyle={isScrolled || isDark ? 'light-content' : 'dark-content'} />
      )}
      <ActNavBarContent
        {...testIDs}
        title={title}
        scrolled={isScrolled}
        scrolledAnimValue={scrolled}
        showMenu={false}
      />
    </Animated.View>
  );
}
