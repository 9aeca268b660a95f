import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type ScrollHandlerProcessed,
  type SharedValue,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';

import { AnimatedAppBar, type AnimatedAppBarProps } from './AnimatedAppBar';

interface StockNavBarProps extends Omit<AnimatedAppBarProps, 'offsetY'> {
  /** The content, which starts under the bar. The bar's height is 0 until it has been measured. */
  children: (bar: {
    scrollHandler: ScrollHandlerProcessed;
    initialAppBarHeight: number;
  }) => ReactNode;
  /** In place of the offset that `scrollHandler` keeps. */
  yOffsetValue?: SharedValue<number>;
  testID?: string;
}

/** Lays a security's bar over its scrolling page. */
export function StockNavBar({ children, yOffsetValue, testID, ...bar }: StockNavBarProps) {
  const [initialAppBarHeight, setInitialAppBarHeight] = useState(0);
  const offsetY = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) =>
    offsetY.set(contentOffset.y),
  );
  return (
    <View testID={testID} style={styles.page}>
      {/* First, since that is where the keyboard's way through the page begins. */}
      <View
        style={styles.bar}
        onLayout={({ nativeEvent: { layout } }) =>
          setInitialAppBarHeight((last) => layout.height || last)
        }
      >
        <AnimatedAppBar {...bar} offsetY={yOffsetValue ?? offsetY} />
      </View>
      {children({ scrollHandler, initialAppBarHeight })}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 },
});
