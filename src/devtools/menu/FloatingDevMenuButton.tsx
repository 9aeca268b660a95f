/*
 * Keeps the button's place in shared values, so that a drag moves it without a React render. A pan
 * starts from the place held at that moment, follows the finger within the bounds and ends with a
 * slide to the nearer side; a tap opens the network calls instead.
 */
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { navigation } from '@/app/navigation/navigation';
import { DEV_ROUTES } from '@/constants/routes';
import { hapticFeedback } from '@/platform/haptics';
import { DevMenuButton } from '@/ui/press/DevMenuButton';
import { useFrame } from '@/ui/theme/device';

import { boundsIn, clamp, edgeFor, SIZE } from './floatingPlace';

const RELEASE = { duration: 200 };

const openRequests = () => {
  hapticFeedback();
  navigation.navigate(DEV_ROUTES.NETWORK_LOGGING);
};

/** Can be dragged anywhere, and leads to the requests. By keyboard it opens the menu. */
export function FloatingDevMenuButton() {
  const { width, height } = useFrame();
  // On a frame of 390 by 844 with insets of 47 and 34, `maxX` is 340 and `maxY` 760, so the button
  // begins at 340 across and 506.4 down.
  const { top, maxX, maxY } = boundsIn(width, height, useSafeAreaInsets());
  const x = useSharedValue(maxX);
  const y = useSharedValue(clamp(height * 0.6, top, maxY));
  const startX = useSharedValue(0);
  const startY = useSharedValue(0);
  const active = useSharedValue(0);

  const drag = Gesture.Pan()
    .onStart(() => {
      active.set(withSpring(1));
      // Translations count from the start of the gesture, so the place at that moment is needed as
      // their base.
      startX.set(x.get());
      startY.set(y.get());
    })
    .onUpdate(({ translationX, translationY }) => {
      x.set(clamp(startX.get() + translationX, 0, maxX));
      y.set(clamp(startY.get() + translationY, top, maxY));
    })
    .onEnd(() => {
      active.set(withTiming(0, RELEASE));
      // Only the horizontal place is animated; the height stays where the finger left it.
      x.set(withTiming(edgeFor(x.get(), width), RELEASE));
    });
  // Gesture callbacks run on the UI thread, while navigation has to be called on the JavaScript
  // thread.
  const tap = Gesture.Tap().onEnd(() => scheduleOnRN(openRequests));

  // `active` runs from 0 to 1: halfway, the button is 1.05 times its size and half faded into red.
  const motion = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() },
      { translateY: y.get() },
      { scale: 1 + active.get() * 0.1 },
    ],
    backgroundColor: interpolateColor(active.get(), [0, 1], ['transparent', '#ff0000']),
  }));
  // The first gesture to activate cancels the other, so a drag doesn't also open the requests.
  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)}>
      <Animated.View style={[styles.button, motion]}>
        <View pointerEvents="none">
          <DevMenuButton variant="transparentButton" />
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 100,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
  },
});
