import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { setInert } from '@/ui/hooks/setInert';
import { useFrame } from '@/ui/theme/device';
import { motion } from '@/ui/theme/tokens';

export interface TabRoute {
  key: string;
  title?: string;
}

/** What a tab view gives to its bar, which passes it on to the bars of this folder. */
export interface TabBarProps<Route extends TabRoute = TabRoute> {
  navigationState: { index: number; routes: readonly Route[] };
  /** The place between the tabs while they are swiped, such as 0.5. */
  position: SharedValue<number>;
  jumpTo: (key: string) => void;
}

export interface SceneProps<Route extends TabRoute = TabRoute> {
  route: Route;
  position: SharedValue<number>;
  jumpTo: (key: string) => void;
}

interface TabViewProps<Route extends TabRoute> {
  /** The caller keeps the index. */
  navigationState: TabBarProps<Route>['navigationState'];
  onIndexChange: (index: number) => void;
  renderScene: (scene: SceneProps<Route>) => ReactNode;
  renderTabBar?: (bar: TabBarProps<Route>) => ReactNode;
  swipeEnabled?: boolean;
  /** Builds a scene when it is first shown, and those so many tabs away ahead of it. */
  lazy?: boolean;
  lazyPreloadDistance?: number;
  renderLazyPlaceholder?: (scene: { route: Route }) => ReactNode;
  keyboardDismissMode?: 'auto' | 'none';
  /** Width until it is measured. */
  initialLayout?: { width?: number; height?: number };
  style?: StyleProp<ViewStyle>;
  pagerStyle?: ScrollViewProps['style'];
  testID?: string;
}

/** Scenes side by side that are swiped or chosen in a bar. */
export function TabView<Route extends TabRoute>({
  navigationState,
  onIndexChange,
  renderScene,
  renderTabBar,
  swipeEnabled = true,
  lazy = false,
  lazyPreloadDistance = 0,
  renderLazyPlaceholder,
  keyboardDismissMode = 'auto',
  initialLayout,
  style,
  pagerStyle,
  testID,
}: TabViewProps<Route>) {
  const frame = useFrame();
  const { index, routes } = navigationState;
  const [measured, setMeasured] = useState<number>();
  const width = measured ?? initialLayout?.width ?? frame.width;
  const pager = useAnimatedRef<Animated.ScrollView>();
  /** Where the pages stand. */
  const place = useRef({ page: 0, width });
  const position = useSharedValue(index);
  /** Set while the pages follow the bar: they jump, the position slides. */
  const isJumping = useSharedValue(false);
  /**
   * Another screen covers it, or did. Browsers then forget where the pages stood and tell so as if they had been
   * swiped; what they say counts again once the pages are back in their place.
   */
  const isCovered = useSharedValue(false);

  const [seen, setSeen] = useState<ReadonlySet<string>>(new Set());
  const wanted = routes.filter((_, i) => !lazy || Math.abs(i - index) <= lazyPreloadDistance);
  if (wanted.some(({ key }) => !seen.has(key)))
    setSeen(new Set([...seen, ...wanted.map(({ key }) => key)]));

  useEffect(() => {
    const { page, width: known } = place.current;
    if (page === index && known === width) return;
    place.current = { page: index, width };
    if (page !== index) {
      isJumping.set(true);
      position.set(
        withTiming(index, { duration: motion.duration.standard }, () => isJumping.set(false)),
      );
    }
    pager.current?.scrollTo({ x: index * width, animated: false });
  }, [index, width, pager, position, isJumping]);

  const arriveAt = (page: number) => {
    if (page === place.current.page || !routes[page]) return;
    place.current.page = page;
    if (keyboardDismissMode === 'auto') Keyboard.dismiss();
    onIndexChange(page);
  };
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    const page = Math.round(contentOffset.x / width);
    if (isCovered.get() && page === index) isCovered.set(false);
    if (isJumping.get() || isCovered.get()) return;
    position.set(contentOffset.x / width);
    scheduleOnRN(arriveAt, page);
  });
  const jumpTo = (key: string) => {
    const next = routes.findIndex((route) => route.key === key);
    if (next !== -1 && next !== index) onIndexChange(next);
  };

  return (
    <View testID={testID} style={[{ flex: 1, overflow: 'hidden' }, style]}>
      {renderTabBar?.({ navigationState, position, jumpTo })}
      <Animated.ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        // A scene may hold nothing that a keyboard could stop at.
        tabIndex={0}
        scrollEnabled={swipeEnabled}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={({ nativeEvent: { layout } }) => {
          if (layout.width === 0) isCovered.set(true);
          setMeasured(layout.width);
        }}
        style={[{ flex: 1 }, pagerStyle]}
      >
        {routes.map((route, i) => (
          <View
            key={route.key}
            ref={(view) => setInert(view, i !== index)}
            role="tabpanel"
            aria-hidden={i !== index}
            aria-label={route.title}
            style={{ width, height: '100%' }}
          >
            {seen.has(route.key)
              ? renderScene({ route, position, jumpTo })
              : renderLazyPlaceholder?.({ route })}
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  );
}
