import type { Position } from './types';

/** Twice the area of the triangle, which is how far the corner stands out. */
const areaOf = (from: Position, corner: Position, to: Position) =>
  Math.abs((from.x - to.x) * (corner.y - from.y) - (from.x - corner.x) * (to.y - from.y));

function averageOf(positions: readonly Position[]): Position {
  const sum = positions.reduce((all, { x, y }) => ({ x: all.x + x, y: all.y + y }), { x: 0, y: 0 });
  return { x: sum.x / positions.length, y: sum.y / positions.length };
}

/**
 * Leaves `count` corners of a line (at least 3) that keep its shape, both ends among them. Of each
 * stretch the corner remains that stands out most between the last one kept and the next stretch.
 */
export function thinOut(corners: readonly Position[], count: number): readonly Position[] {
  const [first, last] = [corners[0], corners.at(-1)];
  if (corners.length <= count || !first || !last) return corners;
  const startOf = (stretch: number) =>
    1 + Math.floor((stretch * (corners.length - 2)) / (count - 2));

  const kept = [first];
  let previous = first;
  for (let stretch = 0; stretch < count - 2; stretch += 1) {
    const next = averageOf(
      stretch === count - 3 ? [last] : corners.slice(startOf(stretch + 1), startOf(stretch + 2)),
    );
    let farthest = -1;
    let corner = previous;
    for (const candidate of corners.slice(startOf(stretch), startOf(stretch + 1))) {
      const area = areaOf(previous, candidate, next);
      if (area > farthest) [farthest, corner] = [area, candidate];
    }
    kept.push(corner);
    previous = corner;
  }
  return [...kept, last];
}
