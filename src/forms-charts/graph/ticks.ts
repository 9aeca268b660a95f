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

const STEPS = 3;

/** Round values for an axis that holds all of these, and the range that they span. */
export function getRoundTicks(values: readonly number[]) {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  // A line that never moves runs through the middle.
  const margin = least === most ? Math.abs(least) / 100 : 0;
  const [lowest, highest] = [least - margin, most + margin];
  const unit = 10 ** Math.max(0, Math.floor(Math.log10((highest - lowest) / STEPS)) - 1);
  const min = Math.floor(lowest / unit) * unit;
  const max = min + STEPS * unit * Math.max(1, Math.ceil((highest - min) / STEPS / unit));
  return { ticks: getTickValues(min, max, STEPS + 1, true), y: { min, max } };
}
