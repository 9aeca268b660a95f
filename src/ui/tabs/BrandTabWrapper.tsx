import {
  type ComponentType,
  type ReactNode,
  type Ref,
  type RefCallback,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { AnimatedAppBar } from '@/ui/bars/AnimatedAppBar';
import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';
import { useEnterAnimation } from '@/ui/wrappers/enterAnimation';

import { type SceneProps, TabView } from './TabView';
import { ZUITabBar, type ZUITabRoute } from './ZUITabBar';

/** Of the tabs under the header. */
export const HEADER_HEIGHT = 48;
/** How far the large title moves until the bar has collapsed, */
export const TITLE_TRANSLATE_Y = 32;
/** and the tabs with it. */
export const TAB_BAR_TRANSLATE_Y = 31;

const COLLAPSED = Math.max(TAB_BAR_TRANSLATE_Y + 1, TITLE_TRANSLATE_Y);

/** What the list of a scene offers to the header. */
export interface SceneHandle {
  scrollToOffset: (offset: number) => void;
}

/** `useTabScene` does what a scene has to do with these. */
export interface BrandSceneProps<
  Route extends ZUITabRoute = ZUITabRoute,
> extends SceneProps<Route> {
  /** Runs on the UI thread; called with every offset of the scene's list. */
  updateOffsetY: (offset: number, key: string) => void;
  /** How far the header has collapsed. */
  offsetY: SharedValue<number>;
  ref: RefCallback<SceneHandle>;
  /** The list's content begins under header and tabs. */
  paddingTop: number;
}

interface BrandTabWrapperProps<Route extends ZUITabRoute> {
  routes: readonly Route[];
  renderScene: (scene: BrandSceneProps<Route>) => ReactNode;
  /** The tab that is shown first. */
  initialIndex?: number;
  /** For a caller that keeps the current tab itself, as tabs come and go. */
  index?: number;
  onTabIndexChange?: (index: number) => void;
  onTabLongPress?: (tab: { route: Route }) => void;
  swipeEnabled?: boolean;
  title?: string;
  showBackButton?: boolean;
  onBackPress?: () => void;
  RightComponent?: ComponentType<{ scrolled: boolean }>;
  /** In place of the bar with the large title. Its last `TITLE_TRANSLATE_Y` points go under the tabs. */
  renderBar?: (offsetY: SharedValue<number>) => ReactNode;
  /** From this offset on the header is dark. Without it, it stays light. */
  transitionOffset?: number;
  condensed?: boolean;
  showTabBar?: boolean;
  testID?: string;
  ref?: Ref<{ setTabIndex: (index: number) => void }>;
}

/** Tabs with lists of their own under one header, which collapses with the list that is shown. */
export function BrandTabWrapper<Route extends ZUITabRoute>({
  routes,
  renderScene,
  initialIndex = 0,
  index: givenIndex,
  onTabIndexChange,
  onTabLongPress,
  swipeEnabled,
  title,
  showBackButton,
  onBackPress,
  RightComponent,
  renderBar,
  transitionOffset,
  condensed,
  showTabBar,
  testID,
  ref,
}: BrandTabWrapperProps<Route>) {
  const frame = useFrame();
  const { colors } = useTheme();
  const enter = useEnterAnimation();
  const [ownIndex, setIndex] = useState(initialIndex);
  const index = givenIndex ?? ownIndex;
  const [barHeight, setBarHeight] = useState(0);
  const scenes = useRef(new Map<string, SceneHandle>());
  const offsetY = useSharedValue(0);
  const offsets = useSharedValue<Record<string, number>>({});
  const isDark = useSharedValue(false);
  const darkness = useSharedValue(0);

  const updateOffsetY = (offset: number, key: string) => {
    'worklet';
    offsetY.set(Math.min(offset, COLLAPSED));
    offsets.set({ ...offsets.get(), [key]: offset });
  };

  const showTab = (next: number) => {
    const key = routes[next]?.key;
    if (key === undefined) return;
    const header = offsetY.get();
    // A list that is further down keeps its place, unless the header is open.
    if (header === 0 || (offsets.get()[key] ?? 0) < header) {
      scenes.current.get(key)?.scrollToOffset(header);
      offsets.set({ ...offsets.get(), [key]: header });
    }
    setIndex(next);
    onTabIndexChange?.(next);
  };
  useImperativeHandle(ref, () => ({ setTabIndex: showTab }));

  useAnimatedReaction(
    () => transitionOffset !== undefined && barHeight > 0 && offsetY.get() >= transitionOffset,
    (now, before) => {
      if (now === before) return;
      darkness.set(now ? withTiming(1) : 0);
      isDark.set(now);
    },
    [transitionOffset, barHeight],
  );
  const rise = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.min(Math.max(offsetY.get(), 0), TAB_BAR_TRANSLATE_Y) }],
  }));
  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(darkness.get(), [0, 1], [colors.G01, colors.header]),
  }));

  return (
    <View testID={testID} style={{ flex: 1, backgroundColor: colors.G01 }}>
      <TabView
        navigationState={{ index, routes }}
        initialLayout={{ width: frame.width }}
        swipeEnabled={swipeEnabled}
        onIndexChange={showTab}
        renderScene={(scene) => (
          <Animated.View style={[{ flex: 1 }, enter.style]}>
            {renderScene({
              ...scene,
              updateOffsetY,
              offsetY,
              paddingTop: barHeight + HEADER_HEIGHT,
              ref: (handle) => {
                if (handle) scenes.current.set(scene.route.key, handle);
                else scenes.current.delete(scene.route.key);
              },
            })}
          </Animated.View>
        )}
        renderTabBar={(bar) => (
          <View pointerEvents="box-none" style={styles.header}>
            <Animated.View
              pointerEvents="none"
              style={[styles.ground, { height: barHeight + HEADER_HEIGHT }, rise, ground]}
            />
            <View
              pointerEvents="box-none"
              onLayout={({ nativeEvent }) => {
                setBarHeight(nativeEvent.layout.height || barHeight);
                enter.start();
              }}
            >
              {renderBar?.(offsetY) ?? (
                <AnimatedAppBar
                  offsetY={offsetY}
                  title={title}
                  showBackButton={showBackButton}
                  onBackPress={onBackPress}
                  RightComponent={RightComponent}
                  transitionOffset={transitionOffset}
                  style={{ backgroundColor: 'transparent' }}
                />
              )}
            </View>
            <Animated.View style={[styles.tabs, { top: barHeight || -100 }, rise]}>
              <ZUITabBar
                {...bar}
                capitalizeLabel={false}
                condensed={condensed}
                showTabBar={showTabBar}
                onTabLongPress={onTabLongPress}
                isDarkThemeAnimated={isDark}
              />
            </Animated.View>
          </View>
        )}
      />
    </View>
  );
}

const styles = {
  header: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 },
  ground: { position: 'absolute', top: 0, left: 0, right: 0 },
  tabs: { position: 'absolute', left: 0, right: 0, height: HEADER_HEIGHT },
} as const;
