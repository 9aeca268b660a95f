import { type GraphPath, interpolate, isInterpolatable } from './path';

/** What a drawn path moves from and to. Both are missing before the first build. */
export interface PathTransition {
  from?: GraphPath;
  to?: GraphPath;
}

interface TransitionInput {
  previous?: PathTransition;
  /** How far the previous transition has come. */
  progress: number;
  next: GraphPath;
  /** The shape on the bottom edge from which a new line rises. */
  flat: GraphPath;
  isNewGraph: boolean;
}

/**
 * A line moves on from the shape on the screen. Where the two can't be blended, the line of another
 * data set rises from the bottom, and that of the same one is shown at once.
 */
export function getTransition({
  previous = {},
  progress,
  next,
  flat,
  isNewGraph,
}: TransitionInput): PathTransition {
  const { from, to = flat } = previous;
  const shown = from && progress < 1 && isInterpolatable(to, from);
  const start = shown ? interpolate(to, from, progress) : to;
  if (isInterpolatable(next, start)) return { from: start, to: next };
  return { from: isNewGraph ? flat : next, to: next };
}

/** In points. */
const LEAST_MOVE = 1;

/** Whether there is anything to see on the way. A live price mostly moves a long line by less. */
export const isVisibleMove = ({ from, to }: PathTransition) =>
  Boolean(
    to?.some(([, x, y], index) => {
      const [, fromX = x, fromY = y] = from?.[index] ?? [];
      return Math.hypot(x - fromX, y - fromY) >= LEAST_MOVE;
    }),
  );

/** A line's own corners, let down to the bottom edge. */
export const lowerTo = (bottom: number, path: GraphPath): GraphPath =>
  path.map(([verb, x]) => [verb, x, bottom]);

/** A line of `count` steps on the bottom edge, with its corners spread over the whole width. */
export function spreadAlong(bottom: number, width: number, count: number): GraphPath {
  const step = (width - 1) / count;
  return [
    ['M', 0, bottom],
    ...Array.from(
      { length: count },
      (_, index) => ['L', Math.min(index * step, width - 1), bottom] as const,
    ),
  ];
}

/** The flat line with the two corners that close the area under it. */
export const closeFlat = (flat: GraphPath, bottom: number, end: number): GraphPath => [
  ...flat,
  ['L', end, bottom],
  ['L', 0, bottom],
];
