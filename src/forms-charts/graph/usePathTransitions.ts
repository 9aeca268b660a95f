import { useEffect, useEffectEvent, useRef } from 'react';
import { type SharedValue, useSharedValue, withSpring } from 'react-native-reanimated';

import { type GraphPath, interpolate } from './path';
import { getTransition, isVisibleMove, type PathTransition } from './transition';

/** Settles without overshooting. */
const SPRING = { mass: 1, stiffness: 500, damping: 400, velocity: 0 };

/** Identity of the data set: a period, a portfolio, a count of changes. */
export type GraphKey = string | number;

/** A path to draw, and the shape that it rises from. */
interface RisingPath {
  path?: GraphPath;
  flat: GraphPath;
}

/** The drawn paths of a graph on their way from one data set to the next. */
export interface DrawnPaths {
  transitions: SharedValue<readonly PathTransition[]>;
  progress: SharedValue<number>;
}

interface PathTransitionsOptions {
  /** Each new list starts a transition; nothing to draw leaves the previous one as it is. */
  paths: readonly RisingPath[] | undefined;
  graphKey?: GraphKey;
  animateInitialRender?: boolean;
}

export function usePathTransitions({
  paths,
  graphKey,
  animateInitialRender = true,
}: PathTransitionsOptions): DrawnPaths {
  const transitions = useSharedValue<readonly PathTransition[]>([]);
  const progress = useSharedValue(1);
  const lastKey = useRef(graphKey);

  const start = useEffectEvent((next: readonly RisingPath[]) => {
    const previous = transitions.get();
    const isFirst = previous.length === 0;
    const isNewGraph = graphKey !== lastKey.current;
    lastKey.current = graphKey;
    const moves = next.map(({ path, flat }, index) =>
      path
        ? getTransition({
            previous: previous[index],
            progress: progress.get(),
            next: path,
            flat,
            isNewGraph,
          })
        : {},
    );
    transitions.set(moves);
    if ((isFirst && !animateInitialRender) || !moves.some(isVisibleMove)) {
      progress.set(1);
    } else {
      progress.set(0);
      progress.set(withSpring(1, SPRING));
    }
  });
  useEffect(() => {
    if (paths) start(paths);
  }, [paths]);

  return { transitions, progress };
}

/** The path as it stands on the screen. */
export function getDrawnPath({ transitions, progress }: DrawnPaths, index: number): GraphPath {
  'worklet';
  const { from, to } = transitions.get()[index] ?? {};
  if (!to) return [];
  return from ? interpolate(to, from, progress.get()) : to;
}
