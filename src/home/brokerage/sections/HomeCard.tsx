import { AppImage } from '@/ui/images/AppImage';
import { useAspectRatio } from '@/ui/images/useAspectRatio';
import type { PressHandler } from '@/ui/press/AnimatedRipple';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

export const HomeCardContainerTestIDs = addPackage({
  CONTAINER: 'HOME_CARD_CONTAINER',
  CARD_PRESS: 'HOME_CARD_CONTAINER_CARD_PRESS',
});

interface HomeCardProps {
  imageUrl?: string;
  /** What the picture says. */
  label: string;
  onPress: PressHandler;
}

/** A card that is one picture, as high as the picture wants. */
export function HomeCard({ imageUrl, label, onPress }: HomeCardProps) {
  const { colors, radius } = useTheme();
  const source = { uri: imageUrl };
  const aspectRatio = useAspectRatio(source);
  return (
    <ZUITouchableRipple
      role="button"
      aria-label={label}
      showRipple={false}
      testID={HomeCardContainerTestIDs.CARD_PRESS}
      style={{
        width: 200,
        aspectRatio,
        overflow: 'hidden',
        borderRadius: radius.m,
        backgroundColor: colors.B06,
      }}
      onPress={onPress}
    >
      <AppImage source={source} style={{ width: '100%', height: '100%' }} />
    </ZUITouchableRipple>
  );
}
