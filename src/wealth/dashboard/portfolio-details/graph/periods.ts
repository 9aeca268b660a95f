import { DATE_FORMAT_BACKEND, getNow } from '@/localisation/dates';

import type { GraphFilter, GraphFilters } from './getGraphFilters';

export const DAY = 86_400_000;

interface Dated {
  /** "YYYY-MM-DD". */
  date: string;
}

/** Days begin at midnight UTC, wherever the phone is. */
export const getTimeStamp = (date: string) => Date.parse(date);

const isWeekend = (date: string) => [0, 6].includes(new Date(date).getUTCDay());

/** Switches on the periods for which the history is long and recent enough. */
export function findPortfolioSpan(
  filters: GraphFilters,
  records: readonly Dated[] = [],
): GraphFilters {
  const now = Date.now();
  const age = (record?: Dated) => (record ? (now - getTimeStamp(record.date)) / DAY : 0);
  const span = age(records[0]) + 1;
  const suits = ({ days }: GraphFilter) =>
    days === undefined || (span >= days && age(records.at(-1)) <= days - 1);
  return Object.fromEntries(
    Object.entries(filters).map(([key, filter]) => [key, { ...filter, isActive: suits(filter) }]),
  );
}

/** What lies between two days, both included, and where in the list the first of it stands. */
function filterGraphValue<Element extends Dated>(
  list: readonly Element[] | undefined,
  firstDay: string | undefined,
  lastDay: string | undefined,
  includesWeekends = true,
): { kept: readonly Element[]; baseIndex: number } {
  if (!list || !firstDay || !lastDay) return { kept: list ?? [], baseIndex: 0 };
  const isKept = ({ date }: Dated) =>
    date >= firstDay && date <= lastDay && (includesWeekends || !isWeekend(date));
  const first = list.findIndex(isKept);
  return { kept: list.filter(isKept), baseIndex: first < 0 ? Infinity : first };
}

/** The records and payouts of a period that ends today. Its returns are measured from `base`. */
export function filterData<Day extends Dated, Payout extends Dated>(
  filter: GraphFilter | undefined,
  history: readonly Day[] | undefined,
  payouts: readonly Payout[] | undefined,
) {
  const today = getNow().format(DATE_FORMAT_BACKEND);
  const bounds = [filter?.firstDay, today, filter?.includesWeekends] as const;
  const { kept, baseIndex } = filterGraphValue(history, ...bounds);
  return {
    records: kept,
    payouts: filterGraphValue(payouts, ...bounds).kept,
    base: history?.[baseIndex - 1],
  };
}
