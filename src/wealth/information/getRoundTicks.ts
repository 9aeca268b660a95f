import { getTickValues } from '@/forms-charts/graph/ticks';

const STEPS = 3;

/** Round values for an axis that holds all of these, and the range that they span. */
export function getRoundTicks(values: readonly number[]) {
  const [lowest, highest] = [Math.min(...values), Math.max(...values)];
  const unit = 10 ** Math.max(0, Math.floor(Math.log10((highest - lowest) / STEPS)) - 1);
  const min = Math.floor(lowest / unit) * unit;
  const max = min + STEPS * unit * Math.max(1, Math.ceil((highest - min) / STEPS / unit));
  return { ticks: getTickValues(min, max, STEPS + 1, true), y: { min, max } };
}
