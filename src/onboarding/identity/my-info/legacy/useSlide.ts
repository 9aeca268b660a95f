/*
 * Two horizontal offsets, one for the heading and one for the content, are animated here and
 * handed out as transform styles. The content slides in on mount; animLeftOut moves both to the
 * left and then calls back; a later focus brings both to 0 again.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { useOnFocus } from '@/app/navigation/useOnFocus';

const animationConfig = (toValue: number, duration: number, delay = 0) => ({
  toValue,
  duration,
  delay,
  easing: Easing.inOut(Easing.ease),
  useNativeDriver: false,
});

/** A page that comes from the right, leaves to the left behind its heading, and comes back from there. */
export function useSlide(isPreviousScreen = false) {
  const isStill = useReducedMotion();
  // Starting at 0 makes the mount animation run from 0 to 0, so nothing is seen to move.
  const [viewAnimation] = useState(() => new Animated.Value(isPreviousScreen || isStill ? 0 : 500));
  const [iconAnimation] = useState(() => new Animated.Value(0));
  const [hasLeft, setLeft] = useState(false);

  useEffect(() => {
    const animRightIn = Animated.timing(viewAnimation, animationConfig(0, 350, 150));
    animRightIn.start();
    return () => animRightIn.stop();
  }, [viewAnimation]);

  useOnFocus(() => {
    // Until animLeftOut has run, the mount effect alone moves the page.
    if (!hasLeft) return;
    Animated.timing(viewAnimation, animationConfig(0, 250)).start();
    Animated.timing(iconAnimation, animationConfig(0, 350)).start();
  });

  function animLeftOut(onGone: () => void) {
    if (isStill) return onGone();
    setLeft(true);
    // An interrupted animation reports finished as false, and onGone isn't called.
    Animated.parallel([
      Animated.timing(viewAnimation, animationConfig(-600, 350, 150)),
      Animated.timing(iconAnimation, animationConfig(-300, 350)),
    ]).start(({ finished }) => finished && onGone());
  }

  return {
    headingStyle: { transform: [{ translateX: iconAnimation }] },
    contentStyle: { transform: [{ translateX: viewAnimation }] },
    animLeftOut,
  };
}
