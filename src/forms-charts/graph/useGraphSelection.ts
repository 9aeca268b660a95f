import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { GraphPoint, PlottedPoint } from './types';

/** Of each series, by its position: where the dot stands and what it stands on. */
export interface GraphSelection<Point extends GraphPoint> {
  isActive: SharedValue<boolean>;
  circleXArray: SharedValue<readonly number[]>;
  circleYArray: SharedValue<readonly number[]>;
  selectedValues: SharedValue<readonly (Point | undefined)[]>;
  /** The share of the canvas left of the selection. */
  pathEnd: SharedValue<number>;
}

interface GraphSelectionOptions {
  /** Where the finger is; null while there is none. */
  x: SharedValue<number | null>;
  isActive: SharedValue<boolean>;
  canvasWidth: number;
  onMove: (x: number) => void;
  onRelease: () => void;
}

/** What the finger has selected. The choice of points is made on the script thread. */
export function useGraphSelection<Point extends GraphPoint>({
  x,
  isActive,
  canvasWidth,
  onMove,
  onRelease,
}: GraphSelectionOptions) {
  const circleXArray = useSharedValue<readonly number[]>([]);
  const circleYArray = useSharedValue<readonly number[]>([]);
  const selectedValues = useSharedValue<readonly (Point | undefined)[]>([]);
  const pathEnd = useSharedValue(1);

  useAnimatedReaction(
    () => x.get(),
    (now, before) => {
      if (now !== null) scheduleOnRN(onMove, now);
      else if (typeof before === 'number') scheduleOnRN(onRelease);
    },
  );

  /** Moves the dots; a series without a value there keeps its own. */
  const place = (plotted: readonly (PlottedPoint<Point> | undefined)[]) => {
    const [xs, ys] = [[...circleXArray.get()], [...circleYArray.get()]];
    plotted.forEach((one, index) => {
      if (!one) return;
      if (isActive.get()) pathEnd.set(one.position.x / canvasWidth);
      if (Number.isNaN(one.position.y)) return;
      xs[index] = one.position.x;
      ys[index] = one.position.y;
    });
    circleXArray.set(xs);
    circleYArray.set(ys);
  };

  const selection: GraphSelection<Point> = {
    isActive,
    circleXArray,
    circleYArray,
    selectedValues,
    pathEnd,
  };
  return { selection, place };
}
