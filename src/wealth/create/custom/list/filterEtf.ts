import { getDetail, getDetailText } from './getDetail';
import { type Searchable, searchEtfs } from './searchEtfs';
import { sortByRisk, sortPast } from './sortEtfs';

/** The chosen values, by the key of a detail. */
export type Filters = Record<string, string[]>;

export interface SortEntry {
  /** "years" brings the period of a sort by "pastReturns"; all else sorts by risk. */
  sortBy: string;
  orderBy: string;
  /** Of a period: begins with its years. */
  label?: string;
}

const VIEW_ALL = 'View all';

function passes(etf: Searchable, key: string, values: string[]) {
  if (key === 'sort' || values.length === 0) return true;
  if (key !== 'category') return values.some((value) => value === getDetailText(etf, key));
  const categories = getDetail(etf, key);
  return (
    values.includes(VIEW_ALL) ||
    (Array.isArray(categories) && values.some((value) => categories.includes(value)))
  );
}

function sortEtfs<Etf extends Searchable>(etfs: Etf[], sort: readonly SortEntry[]) {
  const order = sort.findLast(({ sortBy }) => sortBy !== 'years');
  if (!order?.orderBy) return etfs;
  if (order.sortBy !== 'pastReturns') return sortByRisk(order.orderBy)(etfs);
  const period = sort.findLast(({ sortBy }) => sortBy === 'years');
  return sortPast(order.orderBy, Number(period?.label?.[0]), etfs);
}

/** The list to show. A search has its own order, and takes no notice of filters. */
export function filterEtf<Etf extends Searchable>(
  etfs: readonly Etf[],
  filters: Filters = {},
  sort: readonly SortEntry[] = [],
  search = '',
): Etf[] {
  if (search) return searchEtfs(etfs, search);
  const chosen = Object.entries(filters);
  return sortEtfs(
    etfs.filter((etf) => chosen.every(([key, values]) => passes(etf, key, values))),
    sort,
  );
}
