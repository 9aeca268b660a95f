/** How far a row is scrolled, from 0 to 1. */
export function getScrollProgress(offset: number, contentWidth: number, width: number): number {
  'worklet';
  return contentWidth > width ? Math.min(1, Math.max(0, offset / (contentWidth - width))) : 0;
}
