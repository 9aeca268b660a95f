/*
 * Lays a scrolling page beneath a header that floats above it. The page owns the scroll offset:
 * the scroll view writes it and BundlesAnimatedAppBar reads it to change its look. The header's
 * measured height becomes the content's top padding.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { BundlesAnimatedAppBar, type BundlesAnimatedAppBarProps } from './BundlesAnimatedAppBar';
import { testIds } from './testIds';

/**
 * offsetY is left out because the page creates it itself.
 */
interface BasketPageProps extends Omit<BundlesAnimatedAppBarProps, 'offsetY'> {
  children: ReactNode;
}

/** One page that scrolls under a basket's header. */
export function BasketPage({ children, ...bar }: BasketPageProps) {
  // Starts at 0, so the content begins beneath the header until the first layout. A later
  // measurement of 0 keeps the last height: after 120, a reported 0 leaves 120.
  const [headerHeight, setHeaderHeight] = useState(0);
  const offsetY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offsetY.set(contentOffset.y));
  return (
    <View style={styles.page}>
      <View
        pointerEvents="box-none"
        testID={testIds.HEADER}
        style={styles.header}
        // A screen that is hidden in a browser measures 0.
        onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height || headerHeight)}
      >
        <BundlesAnimatedAppBar {...bar} offsetY={offsetY} />
      </View>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={{ flexGrow: 1, paddingTop: headerHeight }}
      >
        {children}
      </Animated.ScrollView>
    </View>
  );
}

/**
 * The header comes before the scroll view in the tree, so without zIndex the content would be
 * painted over it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 },
});
