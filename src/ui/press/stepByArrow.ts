/** The place that a key leads to in a list of `count`, round its ends; -1 for keys that lead nowhere. */
export function stepByArrow(key: string, from: number, count: number): number {
  if (count === 0) return -1;
  if (key === 'ArrowDown' || key === 'ArrowRight') return (from + 1) % count;
  if (key === 'ArrowUp' || key === 'ArrowLeft') return (Math.max(from, 0) - 1 + count) % count;
  if (key === 'Home') return 0;
  return key === 'End' ? count - 1 : -1;
}
