/** Whole percentages that add up to 100; the first ones carry what doesn't divide. */
export const splitPercentage = (count: number) => split(100, count);

/** The same in hundredths: 33.34, 33.33, 33.33. */
export const splitPercentagePrecisely = (count: number) =>
  split(10_000, count).map((hundredths) => hundredths / 100);

function split(total: number, count: number) {
  const rest = total % count;
  return Array.from({ length: count }, (_, i) => Math.floor(total / count) + (i < rest ? 1 : 0));
}
