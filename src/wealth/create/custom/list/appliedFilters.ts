import type { Choices } from '@/wealth/create/custom/filter/choices';
import type { EtfCategory } from '@/wealth/create/custom/params';

import type { Filters, SortEntry } from './filterEtf';

/** The choices as `filterEtf` takes them. A section with everything selected narrows nothing. */
export function toFilters({ selectedOptions, allSelected }: Choices, category?: EtfCategory) {
  const filters: Filters = Object.fromEntries(
    Object.entries(selectedOptions)
      .filter(([section]) => !allSelected[section])
      .map(([section, ticks]) => [section, Object.keys(ticks).filter((value) => ticks[value])]),
  );
  if (category && category.name !== 'all') filters.category = [category.displayName, category.name];
  return filters;
}

export const toSort = ({ sortList }: Choices): SortEntry[] =>
  sortList.map(({ key, value, label }) => ({ sortBy: key, orderBy: value, label }));

/** One for each section with a tick, and one for an order. A period alone changes nothing. */
export const countApplied = (choices: Choices) =>
  Object.values(toFilters(choices)).filter((values) => values.length > 0).length +
  Object.keys(choices.allSelected).length;

/** For analytics. */
export function describeApplied(choices: Choices, category?: EtfCategory) {
  const sections = [
    ...Object.keys(toFilters(choices, category)),
    ...Object.keys(choices.allSelected),
  ];
  const sort = toSort(choices).map(({ sortBy, orderBy }, at) => `${at}=${sortBy} ${orderBy}`);
  return [sections.join(', '), ...sort].join(', ');
}
