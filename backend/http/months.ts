const month = new Intl.DateTimeFormat('en', { month: 'long', year: 'numeric', timeZone: 'UTC' });

/** Under "March 2026" and so on, in the order in which they come. */
export function byMonth<Item, Row>(
  items: readonly Item[],
  timeOf: (item: Item) => number,
  record: (item: Item) => Row,
): Record<string, Row[]> {
  const months: Record<string, Row[]> = {};
  for (const item of items) (months[month.format(timeOf(item))] ??= []).push(record(item));
  return months;
}
