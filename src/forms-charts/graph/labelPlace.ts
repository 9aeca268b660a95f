import type { Position } from './types';

interface Box extends Position {
  width: number;
  height: number;
}

/** Between a label and the line, and the dot at its end. */
const CLEARANCE = 4;

function isCrossed({ x, y, width, height }: Box, from: Position, to: Position) {
  return (
    to.x >= x - CLEARANCE &&
    from.x <= x + width + CLEARANCE &&
    Math.max(from.y, to.y) > y - CLEARANCE &&
    Math.min(from.y, to.y) < y + height + CLEARANCE
  );
}

const countCrossings = (box: Box, line: readonly Position[]) =>
  line.filter((corner, index) => isCrossed(box, line[index - 1] ?? corner, corner)).length;

/**
 * Which of a label's places, the best first, the line leaves free; else the one that it crosses least. The label keeps
 * its place for as long as that is free, or it would hop about with a live price.
 */
export function chooseLabelPlace(places: readonly Box[], line: readonly Position[], kept?: number) {
  const crossings = places.map((box) => countCrossings(box, line));
  const fewest = Math.min(...crossings);
  return kept !== undefined && crossings[kept] === fewest ? kept : crossings.indexOf(fewest);
}
