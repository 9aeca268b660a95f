import type { PastValues } from '@/wealth/catalogue/store/records';

/** What a portfolio type earned a year on average, in percent, from its month-end values. */
export function getAverageReturn(values: PastValues[string] | undefined): string | undefined {
  const [first, last] = [values?.[0]?.value, values?.at(-1)?.value];
  const years = ((values?.length ?? 0) - 1) / 12;
  if (!first || !last || years <= 0) return undefined;
  return (((last / first) ** (1 / years) - 1) * 100).toFixed(2);
}
