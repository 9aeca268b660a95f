interface Box {
  x: number;
  width: number;
}

/** Where a slider stands for a place between tabs, such as 1.5, and how wide it is there. */
export function placeOf(position: number, boxes: readonly Box[]): Box {
  'worklet';
  const place = Math.min(Math.max(position, 0), Math.max(0, boxes.length - 1));
  const from = boxes[Math.floor(place)];
  const to = boxes[Math.ceil(place)];
  if (!from || !to) return { x: 0, width: 0 };
  const share = place - Math.floor(place);
  return {
    x: from.x + (to.x - from.x) * share,
    width: from.width + (to.width - from.width) * share,
  };
}
