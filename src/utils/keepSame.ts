type Parts = Record<string, unknown>;

const isWhole = (value: unknown): value is Parts => typeof value === 'object' && value !== null;

/**
 * `next`, in which every part that says the same as in `last` is still the same object: nothing that shows only such
 * parts is drawn anew, and what a customer has chosen from them holds.
 */
export function keepSame<Value>(last: unknown, next: Value): Value {
  if (last === next || !isWhole(last) || !isWhole(next)) return next;
  if (Array.isArray(last) !== Array.isArray(next)) return next;
  if (Array.isArray(next)) {
    const parts = next.map((part, index) => keepSame(last[index], part));
    const isSame = last.length === parts.length && parts.every((part, i) => part === last[i]);
    return (isSame ? last : parts) as Value;
  }
  const keys = Object.keys(next);
  const parts = keys.map((key) => keepSame(last[key], next[key]));
  const isSame =
    keys.length === Object.keys(last).length &&
    keys.every((key, index) => key in last && parts[index] === last[key]);
  return (isSame ? last : Object.fromEntries(keys.map((key, i) => [key, parts[i]]))) as Value;
}
