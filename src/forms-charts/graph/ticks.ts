/** Evenly spaced values from the minimum to the maximum, both included; `whole` rounds them. */
export function getTickValues(minimum: number, maximum: number, count: number, whole: boolean) {
  const step = (maximum - minimum) / Math.max(1, count - 1);
  return Array.from({ length: count }, (_, index) => {
    const value = index > 0 && index === count - 1 ? maximum : minimum + index * step;
    return whole ? Math.round(value) : value;
  });
}

/** Ends of a value axis that leave some air above and below the line. */
export function calculateMinMaxSmooth(lowest: number, highest: number) {
  const margin = lowest === highest ? Math.max(1, Math.abs(lowest) / 100) : (highest - lowest) / 10;
  return { axisMinimum: lowest - margin, axisMaximum: highest + margin };
}
