import type { ImageBackgroundProps, ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import {
  CustomContentLoader,
  type CustomContentLoaderProps,
} from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { getColor } from '@/ui/theme/appTheme';

import { AppImage, AppImageBackground } from './AppImage';

interface PlaceholderProps {
  variant?: CustomContentLoaderProps['variant'];
  /** false: plain grey instead of the skeleton. */
  showShimmer?: boolean;
}

/** A picture with a placeholder until it has loaded. One that fails keeps the placeholder. */
export function ShimmerImage({
  variant,
  showShimmer,
  style,
  onLoad,
  ...image
}: ImageProps & PlaceholderProps) {
  const [isLoaded, markLoaded] = useBooleanState();
  return (
    <View style={[styles.frame, style]}>
      {!isLoaded && <Placeholder variant={variant} showShimmer={showShimmer} />}
      <AppImage
        {...image}
        style={StyleSheet.absoluteFill}
        onLoad={(event) => {
          markLoaded();
          onLoad?.(event);
        }}
      />
    </View>
  );
}

/** The same behind its children. @public */
export function ShimmerImageBackground({
  variant,
  showShimmer,
  onLoad,
  children,
  ...image
}: ImageBackgroundProps & PlaceholderProps) {
  const [isLoaded, markLoaded] = useBooleanState();
  return (
    <AppImageBackground
      {...image}
      onLoad={(event) => {
        markLoaded();
        onLoad?.(event);
      }}
    >
      {!isLoaded && <Placeholder variant={variant} showShimmer={showShimmer} />}
      {children}
    </AppImageBackground>
  );
}

function Placeholder({ variant = 'grey', showShimmer = true }: PlaceholderProps) {
  return showShimmer ? <Shimmer variant={variant} /> : <GreyView />;
}

const Shimmer = ({ variant }: Pick<PlaceholderProps, 'variant'>) => (
  <View style={StyleSheet.absoluteFill}>
    <CustomContentLoader variant={variant}>
      <TextBox width="100%" height="100%" r={0} />
    </CustomContentLoader>
  </View>
);

const GreyView = () => <View style={[StyleSheet.absoluteFill, styles.grey]} />;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  grey: { backgroundColor: getColor('N.7') },
});
