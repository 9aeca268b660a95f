import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { AnimatedAppBar } from '@/ui/bars/AnimatedAppBar';
import { useTopInset } from '@/ui/bars/useTopInset';
import { useTheme } from '@/ui/theme/useTheme';

import { Visibility } from './Visibility';

/** Height of the bar once it has collapsed, below the status bar. */
const COLLAPSED_HEIGHT = 48;

interface ZUIAppBarContainerProps {
  /** Draws the content. `scrollHandler` goes to its list, the height is the list's top padding. */
  children: (bar: {
    scrollHandler: ReturnType<typeof useAnimatedScrollHandler>;
    initialAppBarHeight: number;
  }) => ReactNode;
  title?: string;
  showBackButton?: boolean;
  onBackPress?: () => void;
  RightComponent?: ComponentType<{ scrolled: boolean }>;
  hideAppBar?: boolean;
  defaultBG?: string;
  /** A scroll offset of the caller's that the bar follows instead of its own. */
  yOffsetValue?: SharedValue<number>;
  /** Runs on the UI thread: a worklet. */
  onScroll?: (offset: { x: number; y: number }) => void;
  /** Stands under the bar, and stays there once it has reached the collapsed bar. */
  bottom?: ReactNode;
  /** After each measurement: the first one, and one whenever the title or its size changes. */
  onInitialAppBarHeighSet?: () => void;
  testID?: string;
  headerTestId?: string;
  titleTestId?: string;
}

/** A page under a bar that collapses while the page scrolls. */
export function ZUIAppBarContainer({
  children,
  title,
  showBackButton,
  onBackPress,
  RightComponent,
  hideAppBar = false,
  defaultBG,
  yOffsetValue,
  onScroll,
  bottom,
  onInitialAppBarHeighSet,
  testID,
  headerTestId,
  titleTestId,
}: ZUIAppBarContainerProps) {
  const { colors } = useTheme();
  const topInset = useTopInset();
  const [height, setHeight] = useState(0);
  const ownOffset = useSharedValue(0);
  const offsetY = yOffsetValue ?? ownOffset;
  const background = defaultBG ?? colors.G01;

  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    ownOffset.set(contentOffset.y);
    onScroll?.({ x: contentOffset.x, y: contentOffset.y });
  });
  const travel = Math.max(0, height - (COLLAPSED_HEIGHT + topInset));
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.min(Math.max(offsetY.get(), 0), travel) }],
  }));

  return (
    <View testID={testID} style={[styles.page, { backgroundColor: background }]}>
      {/* First, since that is where the keyboard's way through the page begins. */}
      <View pointerEvents="box-none" style={styles.bar}>
        <View
          pointerEvents="box-none"
          onLayout={({ nativeEvent }) => {
            // A screen that is hidden in a browser measures 0.
            setHeight(nativeEvent.layout.height || height);
            onInitialAppBarHeighSet?.();
          }}
        >
          <Visibility off={hideAppBar}>
            <AnimatedAppBar
              defaultBG={background}
              headerTestId={headerTestId}
              offsetY={offsetY}
              RightComponent={RightComponent}
              showBackButton={showBackButton}
              title={title}
              titleLines={2}
              titleTestId={titleTestId}
              onBackPress={onBackPress}
            />
          </Visibility>
        </View>
        <Animated.View pointerEvents="box-none" style={[styles.bottom, { top: height }, shift]}>
          {bottom}
        </Animated.View>
      </View>
      {children({ scrollHandler, initialAppBarHeight: height })}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 },
  bottom: { position: 'absolute', width: '100%' },
});
