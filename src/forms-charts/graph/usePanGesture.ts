import { Gesture, PointerType } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';

import { isScroll, TOUCH_SLOP } from './selection';

/** A finger that stays down for longer wants the graph, not the page. */
const TIME_TO_ACTIVATE_PAN = 150;

const NO_TOUCH = { x: 0, y: 0, time: 0 };

const getTime = () => {
  'worklet';
  return Date.now();
};

interface PanGestureOptions {
  enabled: boolean;
  /** With 0 the graph takes every touch at once, for places that don't scroll. */
  panDelay?: number;
}

/** Tells a finger on the graph from one that scrolls the page. A mouse needn't be pressed, only moved. */
export function usePanGesture({ enabled, panDelay = TIME_TO_ACTIVATE_PAN }: PanGestureOptions) {
  const x = useSharedValue<number | null>(null);
  const y = useSharedValue<number | null>(null);
  const isActive = useSharedValue(false);
  const start = useSharedValue(NO_TOUCH);
  const entry = useSharedValue<number | null>(null);

  const follow = (event: { x: number; y: number }) => {
    'worklet';
    isActive.set(true);
    x.set(event.x);
    y.set(event.y);
  };
  const release = () => {
    'worklet';
    isActive.set(false);
    x.set(null);
    y.set(null);
    start.set(NO_TOUCH);
    entry.set(null);
  };

  // Handlers that don't follow directly on the gesture's name have to be marked themselves.
  const pan = Gesture.Pan().enabled(enabled).onStart(follow).onUpdate(follow).onFinalize(release);
  if (panDelay > 0) {
    pan
      .manualActivation(true)
      .onTouchesDown(({ changedTouches: [touch] }) => {
        'worklet';
        if (touch) start.set({ x: touch.x, y: touch.y, time: getTime() });
      })
      .onTouchesMove(({ changedTouches: [touch], pointerType }, manager) => {
        'worklet';
        const from = start.get();
        if (pointerType === PointerType.MOUSE || getTime() - from.time > panDelay) {
          manager.activate();
        } else if (touch && isScroll(touch.x - from.x, touch.y - from.y)) {
          manager.fail();
        }
      });
  }
  const hover = Gesture.Hover()
    .enabled(enabled)
    .onUpdate((event) => {
      if (event.pointerType !== PointerType.MOUSE) return;
      // The page may have brought the graph to where the mouse rests: that points at nothing.
      const from = entry.get() ?? event.x;
      entry.set(from);
      if (isActive.get() || Math.abs(event.x - from) > TOUCH_SLOP) follow(event);
    })
    .onFinalize(release);

  return { gesture: Gesture.Simultaneous(pan, hover), x, y, isActive };
}
