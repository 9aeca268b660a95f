/*
 * Shows its children in a panel that slides in over a dimmed veil, and calls onClose when the veil
 * is pressed or the modal layer asks to close. One shared value, shown, runs from 0 to 1 and
 * drives both the fade and the slide. Closing isn't animated here.
 */
import { type ReactNode, useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTranslations } from '@/localisation/context';
import { ModalLayer } from '@/ui/modals/ModalLayer';
import { PhoneFrame } from '@/ui/theme/PhoneFrame';
import { useTheme } from '@/ui/theme/useTheme';

const WIDTH = 272;
const OPENING = { duration: 220 };

/** Slides in from the right, where the button that opens it stands. */
export function SidePanel({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const { drawer_label, close_drawer_label } = useTranslations().drawer_and_flow_screen;
  const { colors } = useTheme();
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(1, OPENING)), [shown]);
  // Half of shown, so the veil ends at opacity 0.5 and the screen behind it can still be seen.
  const fade = useAnimatedStyle(() => ({ opacity: shown.get() / 2 }));
  // The offset to the right is 272 at the start, 136 when shown is 0.5 and 0 when open.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: (1 - shown.get()) * WIDTH }],
  }));
  return (
    <ModalLayer label={drawer_label} onRequestClose={onClose}>
      <PhoneFrame overlay>
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: colors.B01 }, fade]}>
          <Pressable
            role="button"
            aria-label={close_drawer_label}
            style={styles.veil}
            onPress={onClose}
          />
        </Animated.View>
        <Animated.View style={[styles.panel, slide]}>{children}</Animated.View>
      </PhoneFrame>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1 },
  panel: { flex: 1, width: WIDTH, alignSelf: 'flex-end' },
});
