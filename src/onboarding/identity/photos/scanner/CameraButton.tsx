/*
 * Draws the round button that takes the photo: a ripple that receives the press, with a ring
 * inside it. Both share one role and label, and the platform decides which of the two is
 * announced.
 */
import { Platform, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({ CAPTURE_PHOTO: 'capture_photo' });

/**
 * The result of `onPress` is ignored, so an async function such as the scanner's `capture` fits as
 * well.
 */
export function CameraButton({ onPress }: { onPress: () => unknown }) {
  const styles = useStyles();
  const { take_photo_text } = useTranslations().upload_document_screen;
  const button = { role: 'button', 'aria-label': take_photo_text } as const;
  return (
    <AnimatedRipple {...button} accessible={false} style={styles.button} onPress={onPress}>
      {/* Phones find the ring; a browser allows no button inside another, and finds the outer one. */}
      <View
        {...(Platform.OS !== 'web' && { ...button, accessible: true })}
        testID={testIds.CAPTURE_PHOTO}
        style={styles.ring}
      />
    </AnimatedRipple>
  );
}

/**
 * Each radius is half the width, which makes circles: 32 for 64, and 27 for 53, rounded up from
 * 26.5.
 */
const useStyles = makeStyles(({ colors }) => ({
  button: {
    position: 'absolute',
    bottom: 80,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderWidth: 1,
    borderRadius: 32,
    borderColor: colors.B01,
    backgroundColor: colors.materialContainer,
  },
  ring: {
    width: 53,
    height: 53,
    borderWidth: 1.5,
    borderRadius: 27,
    borderColor: colors.materialOutline,
  },
}));
