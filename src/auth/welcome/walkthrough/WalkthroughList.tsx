import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDerivedValue, useReducedMotion, withTiming } from 'react-native-reanimated';

import { ScrollIndicator } from '@/ui/surfaces/ScrollIndicator';
import { addPackage } from '@/ui/testIds';
import { useFrame } from '@/ui/theme/device';

const testIds = addPackage({ LIST: 'walk_through_list' });

interface WalkthroughListProps<Page> {
  /** The list scrolls through it, and so may the caller. */
  ref: RefObject<FlatList<Page> | null>;
  data: readonly Page[];
  renderItem: (page: Page) => ReactNode;
  /** The page shown; the caller holds it. */
  currentIndex: number;
  onIndexChange: (index: number) => void;
  testID?: string;
  /** Milliseconds that a page stays. */
  intervalTime?: number;
}

/** Pages side by side, each as wide as the screen, that turn by themselves. */
export function WalkthroughList<Page>({
  ref,
  data,
  renderItem,
  currentIndex,
  onIndexChange,
  testID = testIds.LIST,
  intervalTime = 5000,
}: WalkthroughListProps<Page>) {
  const { width } = useFrame();
  const isFocused = useIsFocused();
  const isReduced = useReducedMotion();
  // The pages are as high as the list, which follows its surroundings.
  const [height, setHeight] = useState(0);
  const last = data.length - 1;
  const progress = useDerivedValue(() => withTiming(currentIndex / Math.max(last, 1)));

  useEffect(() => {
    if (!isFocused || last < 1) return;
    const timer = setInterval(() => {
      const index = currentIndex === last ? 0 : currentIndex + 1;
      ref.current?.scrollToIndex({ index, animated: !isReduced });
    }, intervalTime);
    return () => clearInterval(timer);
  }, [isFocused, isReduced, currentIndex, last, intervalTime, ref]);

  return (
    <View style={styles.box} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <FlatList
        ref={ref}
        testID={testID}
        data={data}
        renderItem={({ item }) => <View style={{ width, height }}>{renderItem(item)}</View>}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
        // Browsers scroll it by the arrow keys.
        tabIndex={0}
        horizontal
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          const index = Math.round(nativeEvent.contentOffset.x / width);
          if (index !== currentIndex) onIndexChange(index);
        }}
      />
      <ScrollIndicator progress={progress} style={styles.indicator} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  indicator: { position: 'absolute', bottom: 10 },
});
