import type { ImageProps } from 'expo-image';
import type { StyleProp, ViewStyle } from 'react-native';

import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple, type PressHandler } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';

const clickableImageTestIDs = addPackage({
  CONTAINER: 'clickable_image_container',
  IMAGE: 'clickable_image',
});

interface ClickbleImageProps extends Omit<ImageProps, 'style'> {
  onPress: PressHandler;
  /** What the picture shows, since its words can't be read. */
  'aria-label': string;
  /** Of the pressable. */
  style?: StyleProp<ViewStyle>;
  imageStyle?: ImageProps['style'];
}

/** A picture that can be pressed. */
export function ClickbleImage({
  onPress,
  'aria-label': label,
  style,
  imageStyle,
  testID = clickableImageTestIDs.CONTAINER,
  ...image
}: ClickbleImageProps) {
  return (
    <AnimatedRipple
      role="button"
      aria-label={label}
      showRipple={false}
      style={style}
      testID={testID}
      onPress={onPress}
    >
      <AppImage {...image} style={imageStyle} testID={clickableImageTestIDs.IMAGE} />
    </AnimatedRipple>
  );
}
