/*
 * Turns the received day records into a flat list of day groups and cuts such a list to a number
 * of rows without losing the days.
 */
import type { GroupedTransaction } from './records';

export interface TransactionDateGroup {
  date: string;
  data: GroupedTransaction[];
}

/** The backend sends one-key records, day → rows. */
export const parseTransactions = (
  received: readonly Record<string, GroupedTransaction[]>[] | undefined,
): TransactionDateGroup[] =>
  (received ?? []).flatMap((record) =>
    Object.entries(record)
      .slice(0, 1)
      .map(([date, data]) => ({ date, data })),
  );

/** The first rows, each still under its day. */
export function takeTransactions(groups: readonly TransactionDateGroup[], limit: number) {
  const taken: TransactionDateGroup[] = [];
  let left = limit;
  for (const { date, data } of groups) {
    if (left <= 0) break;
    taken.push({ date, data: data.slice(0, left) });
    // May go below zero: days of 3 and 4 rows with a limit of 5 give 3 and 2, then stop.
    left -= data.length;
  }
  return taken;
}
