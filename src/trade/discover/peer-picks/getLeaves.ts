import { type Circle, enclose, packCircles } from './circles';

const SPACING = 10;

/** One packet of the items as circles in a square of side `packSize`, each with an area in proportion to its value. */
export function getLeaves<Item extends { value: number }>(
  packSize: number,
  startIndex: number,
  bubblesPerPacket: number,
  newData: readonly Item[],
): (Circle & { data: Item })[] {
  const items = newData.slice(startIndex, startIndex + bubblesPerPacket);
  const radii = items.map(({ value }) => Math.sqrt(value));
  // How much the spacing is before scaling shows only when they have been packed once without it.
  const margin = (SPACING * enclose(packCircles(radii)).r) / packSize;
  const circles = packCircles(radii.map((r) => r + margin));
  const around = enclose(circles);
  const scale = packSize / (2 * around.r);
  return items.map((data, index) => {
    const { x, y, r } = circles[index] ?? around;
    return {
      x: packSize / 2 + (x - around.x) * scale,
      y: packSize / 2 + (y - around.y) * scale,
      r: (r - margin) * scale,
      data,
    };
  });
}
