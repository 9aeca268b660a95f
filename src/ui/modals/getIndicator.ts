/** Length and place of a scroll bar. Content that fits has none. */
export function getIndicator(contentHeight: number, viewHeight: number, offset: number) {
  'worklet';
  const length = contentHeight > viewHeight ? viewHeight ** 2 / contentHeight : 0;
  const travel = viewHeight > length ? viewHeight - length : 1;
  const top = (offset * viewHeight) / contentHeight;
  return { length, top: Math.min(travel, Math.max(0, top)) };
}
