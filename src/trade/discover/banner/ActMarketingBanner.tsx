import type { StyleProp, ViewStyle } from 'react-native';

import { actMarketingBannerTestIDs } from '@/trade/security/testIds';
import { AppImage } from '@/ui/images/AppImage';
import { useAspectRatio } from '@/ui/images/useAspectRatio';
import type { PressHandler } from '@/ui/press/AnimatedRipple';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { useFrame } from '@/ui/theme/device';

export interface ActMarketingBannerProps {
  imageUrl: string;
  /** What the picture says. */
  label: string;
  onPress: PressHandler;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** An advertisement: a picture almost as wide as the page. */
export function ActMarketingBanner({
  imageUrl,
  label,
  onPress,
  style,
  testID = actMarketingBannerTestIDs.BANNER,
}: ActMarketingBannerProps) {
  const { width } = useFrame();
  const source = { uri: imageUrl };
  const aspectRatio = useAspectRatio(source);
  return (
    <ZUITouchableRipple
      role="button"
      aria-label={label}
      showRipple={false}
      testID={testID}
      style={[{ alignSelf: 'center' }, style]}
      onPress={onPress}
    >
      <AppImage
        source={source}
        testID={actMarketingBannerTestIDs.IMAGE}
        style={{ width: width - 48, maxHeight: 180, aspectRatio, borderRadius: 12 }}
      />
    </ZUITouchableRipple>
  );
}
