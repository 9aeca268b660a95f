import { APP_BASE_URL } from '@/constants/links';
import { AppImage } from '@/ui/images/AppImage';
import type { PressHandler } from '@/ui/press/AnimatedRipple';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { makeStyles } from '@/ui/theme/useTheme';

export const CARD_SIZE = { width: 138, height: 176 };

const FALLBACK_IMAGE_URL =
  process.env.EXPO_PUBLIC_HOME_CARD_URL ?? `${APP_BASE_URL}/media/home-card.svg`;

interface HomeCardProps {
  imageUrl?: string;
  /** What the picture says. */
  label: string;
  onPress: PressHandler;
  onImageLoad?: () => void;
  testID?: string;
}

/** A card that is one picture. */
export function HomeCard({ imageUrl, label, onPress, onImageLoad, testID }: HomeCardProps) {
  const styles = useStyles();
  return (
    <ZUITouchableRipple
      role="button"
      aria-label={label}
      testID={testID}
      style={styles.card}
      onPress={onPress}
    >
      <AppImage
        source={{ uri: imageUrl || FALLBACK_IMAGE_URL }}
        style={CARD_SIZE}
        onLoad={onImageLoad}
      />
    </ZUITouchableRipple>
  );
}

const useStyles = makeStyles(({ colors, radius }) => ({
  card: {
    ...CARD_SIZE,
    borderRadius: radius.m,
    overflow: 'hidden',
    backgroundColor: colors.B06,
  },
}));
