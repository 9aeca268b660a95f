const month = new Intl.DateTimeFormat('en', { month: 'long', year: 'numeric', timeZone: 'UTC' });

/** Under "March 2026" and so on, in the order in which they come. Dates are those of the customer's region. */
export function byMonth<Item, Row>(
  items: readonly Item[],
  dateOf: (item: Item) => string,
  record: (item: Item) => Row,
): Record<string, Row[]> {
  const months: Record<string, Row[]> = {};
  for (const item of items)
    (months[month.format(Date.parse(dateOf(item)))] ??= []).push(record(item));
  return months;
}
