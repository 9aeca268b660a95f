import { useState } from 'react';

import type { GroupedTransaction } from '@/store/portfolio/records';
import { parseTransactions } from '@/store/portfolio/transactions';
import { getTypeToDisplay } from '@/wealth/dashboard/transactions/model';

type StoredList = readonly Record<string, GroupedTransaction[]>[];
type Names = Record<string, string>;
/** Whether each display type is selected, in the order of the options. */
export type Filters = Record<string, boolean>;

const NO_DAYS: StoredList = [];

const shownType = ({ type, transferToTrade }: GroupedTransaction) =>
  getTypeToDisplay(type, transferToTrade);

/** Only the types that head a day are offered. */
function optionsOf(list: StoredList, names: Names | undefined, initialType: string): Filters {
  const heading = new Set(
    parseTransactions(list).map(({ data: [first] }) => first && shownType(first)),
  );
  const types = Object.keys(names ?? {}).filter((type) => heading.has(type));
  return Object.fromEntries(types.map((type) => [type, type === initialType]));
}

function applyFilters(list: StoredList, filters: Filters): StoredList {
  if (!Object.values(filters).includes(true)) return list;
  return parseTransactions(list).flatMap(({ date, data }) => {
    const kept = data.filter((row) => filters[shownType(row)]);
    return kept.length > 0 ? [{ [date]: kept }] : [];
  });
}

interface Choice {
  list: StoredList;
  names: Names | undefined;
  filters: Filters;
  shown?: StoredList;
}

/** Narrows a portfolio's transactions to chosen types. A new list or new names drop the choice. */
export function useGroupedTransactionsFilter(
  stored: StoredList | undefined,
  names: Names | undefined,
  initialType = '',
) {
  const list = stored ?? NO_DAYS;
  const [held, setChoice] = useState<Choice>();
  const choice = held?.list === list && held.names === names ? held : undefined;
  const filters = choice?.filters ?? optionsOf(list, names, initialType);
  const transactions = choice?.shown ?? applyFilters(list, filters);

  const updateFilters = (next: Filters) => setChoice({ list, names, filters: next });
  const handleFilterToggle = (type: string) =>
    updateFilters({ ...filters, [type]: !filters[type] });
  const updateTransactions = (shown: StoredList) => setChoice({ list, names, filters, shown });
  return [transactions, filters, handleFilterToggle, updateTransactions, updateFilters] as const;
}
