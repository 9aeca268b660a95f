import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { getColor } from '@/ui/theme/appTheme';
import type { AppSupportedThemes } from '@/ui/theme/useAppTheme';

import { getIndicator } from './getIndicator';

interface ScrollWithIndicatorProps {
  theme?: AppSupportedThemes;
  onScroll?: (x: number, y: number) => void;
  children?: ReactNode;
}

/** Says by a bar beside the content that there is more of it. */
export function ScrollWithIndicator({
  theme = 'dark',
  onScroll,
  children,
}: ScrollWithIndicatorProps) {
  const [contentHeight, setContentHeight] = useState(1);
  const [viewHeight, setViewHeight] = useState(0);
  const offset = useSharedValue(0);
  const bar = useAnimatedStyle(() => {
    const { length, top } = getIndicator(contentHeight, viewHeight, offset.get());
    return { height: length, transform: [{ translateY: top }] };
  });
  return (
    <View style={styles.row}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onContentSizeChange={(_, height) => setContentHeight(height)}
        onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          offset.set(contentOffset.y);
          onScroll?.(contentOffset.x, contentOffset.y);
        }}
      >
        {children}
      </ScrollView>
      <Animated.View
        style={[
          styles.bar,
          { backgroundColor: getColor(theme === 'light' ? 'N.10' : 'BT.7') },
          bar,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1, height: '100%' },
  bar: { width: 6, right: -10, borderRadius: 8 },
});
