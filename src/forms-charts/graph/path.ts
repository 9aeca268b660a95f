/** One step of a path: move there, or draw a straight line there. */
type PathCommand = readonly [verb: 'M' | 'L', x: number, y: number];
export type GraphPath = readonly PathCommand[];

const toTenth = (value: number) => {
  'worklet';
  return Math.round(value * 10) / 10;
};

/** The text that a drawing takes. */
export function toSvgPath(path: GraphPath): string {
  'worklet';
  return path.map(([verb, x, y]) => `${verb}${toTenth(x)} ${toTenth(y)}`).join('');
}

/** Whether the two can be blended: the same steps in the same order. */
export function isInterpolatable(one: GraphPath, other: GraphPath): boolean {
  return one.length === other.length && one.every(([verb], index) => verb === other[index]?.[0]);
}

/** The blend of two paths: `from` at 0, `to` at 1. */
export function interpolate(to: GraphPath, from: GraphPath, progress: number): GraphPath {
  'worklet';
  return to.map(([verb, x, y], index) => {
    const [, fromX, fromY] = from[index] ?? [verb, x, y];
    return [verb, fromX + (x - fromX) * progress, fromY + (y - fromY) * progress];
  });
}

/** A line from left to right in two: up to `x`, and from there on. */
export function splitPath(path: GraphPath, x: number): [before: GraphPath, after: GraphPath] {
  'worklet';
  const next = path.findIndex((command) => command[1] > x);
  const [end, start] = [path[next], path[next - 1]];
  if (!end) return [path, []];
  if (!start) return [[], path];
  const y = start[2] + ((end[2] - start[2]) * (x - start[1])) / (end[1] - start[1]);
  return [
    [...path.slice(0, next), ['L', x, y]],
    [['M', x, y], ...path.slice(next)],
  ];
}
