import type { ImageProps } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import {
  CustomContentLoader,
  type CustomContentLoaderProps,
} from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';

import { AppImage } from './AppImage';

interface ImageLoaderProps extends Omit<ImageProps, 'onLoadStart' | 'onLoadEnd'> {
  loaderVariant?: CustomContentLoaderProps['variant'];
}

const numeric = (value: unknown) => (typeof value === 'number' ? value : undefined);

/** A picture with a skeleton over it until it is there. */
export function ImageLoader({ loaderVariant = 'image-dark', ...image }: ImageLoaderProps) {
  const [isLoading, setLoading] = useState(false);
  const style = StyleSheet.flatten(image.style) ?? {};
  const width = numeric(style.width);
  const height = numeric(style.height);
  return (
    <View>
      <AppImage
        {...image}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && (
        <Animated.View
          entering={FadeIn}
          exiting={FadeOut}
          pointerEvents="none"
          style={{ position: 'absolute', zIndex: 1, top: 0, left: 0, width, height }}
        >
          <CustomContentLoader variant={loaderVariant}>
            <TextBox width={width} height={height} r={numeric(style.borderRadius)} />
          </CustomContentLoader>
        </Animated.View>
      )}
    </View>
  );
}
