/**
 * The tab of the section that a page shows at an offset. Sections that can't reach the top, since the page ends before,
 * share its last offset: there the tab that was pressed counts, else the last one.
 */
export function tabAt(
  offset: number,
  lastOffset: number,
  places: readonly number[],
  pressed: number,
) {
  const offsets = places.map((place) => Math.min(place, lastOffset));
  const reached = Math.max(
    offsets.findLastIndex((place) => place <= offset + 1),
    0,
  );
  return offsets[pressed] === offsets[reached] ? pressed : reached;
}
