import { useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { View, type ViewProps } from 'react-native';

import { useReducedMotion } from '@/platform/moving';
import { motion } from '@/ui/theme/tokens';

import { FADE_IN, FADE_OUT, RISE, type ShownToast, toasts } from './toastQueue';

/** Escape presses the cross, before it closes what lies under the toast. */
function closeOnEscape(event: KeyboardEvent) {
  const hasCross = toasts.getShown()?.record.variant === 'variant2';
  if (event.key === 'Escape' && hasCross && toasts.close()) event.preventDefault();
}
document.addEventListener('keydown', closeOnEscape, true);

const fadeIn = { opacity: [0, 1] };
const fadeOut = { opacity: [1, 0] };
const rise = { transform: [`translateY(${RISE}px)`, 'none'] };

// A layer that takes the toast over, when a sheet above or below it changes, goes on where the other was.
let began = 0;
toasts.subscribe(() => {
  began = performance.now();
});

function movementOf({ isLeaving, entry }: ShownToast, isReduced: boolean) {
  if (isLeaving) return { keyframes: fadeOut, duration: FADE_OUT };
  if (entry === 'fade') return { keyframes: fadeIn, duration: FADE_IN };
  return isReduced ? undefined : { keyframes: rise, duration: 550 };
}

/** Lets what is inside come and go as the toast that is shown does. The browser moves it by itself. */
export function ToastMovement(props: ViewProps) {
  const box = useRef<View>(null);
  const shown = useSyncExternalStore(toasts.subscribe, toasts.getShown);
  const isReduced = useReducedMotion();
  useLayoutEffect(() => {
    const movement = shown && movementOf(shown, isReduced);
    if (!movement) return undefined;
    const { keyframes, duration } = movement;
    const element = box.current as unknown as HTMLElement;
    const animation = element.animate(keyframes, {
      duration,
      delay: began - performance.now(),
      easing: `cubic-bezier(${motion.easing.enter.join()})`,
      fill: 'both',
    });
    return () => animation.cancel();
  }, [shown, isReduced]);
  return <View {...props} ref={box} />;
}
