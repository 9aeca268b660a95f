type Parts = Record<string, unknown>;

const isWhole = (value: unknown): value is Parts => typeof value === 'object' && value !== null;

/**
 * `next`, in which every part that says the same as in `last` is still the same object: nothing that shows only such
 * parts is drawn anew, and what a customer has chosen from them holds.
 */
export function keepSame<Value>(last: unknown, next: Value): Value {
  if (last === next) return next;
  if (!isWhole(last) || !isWhole(next) || Array.isArray(last) !== Array.isArray(next)) return next;
  const entries = Object.entries(next).map(([key, part]) => [key, keepSame(last[key], part)]);
  const isSame =
    entries.length === Object.keys(last).length &&
    entries.every(([key, part]) => (key as string) in last && part === last[key as string]);
  if (isSame) return last as Value;
  return (
    Array.isArray(next) ? entries.map(([, part]) => part) : Object.fromEntries(entries)
  ) as Value;
}
