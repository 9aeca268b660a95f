import { DATE_FORMAT_BACKEND, getNow } from '@/localisation/dates';
import type { Translations } from '@/localisation/strings';

export interface GraphFilter {
  isActive: boolean;
  Label1: string;
  Outcome: string;
  /** "YYYY-MM-DD"; the whole history has none. */
  firstDay?: string;
  /** Its length, today included. Periods without one suit every history. */
  days?: number;
  includesWeekends: boolean;
}

/** By the text of each filter's button, shortest period first. */
export type GraphFilters = Record<string, GraphFilter>;

const PERIODS = [
  { count: 1, unit: 'week', days: 7 },
  { count: 1, unit: 'month', days: 30 },
  { count: 3, unit: 'month', days: 90 },
  { count: 6, unit: 'month', days: 180 },
  { count: 1, unit: 'year', days: 365 },
] as const;

type FilterTexts = Pick<
  Translations['portfolio'],
  'week_text' | 'month_text' | 'year_text' | 'year_to_date_text' | 'max_text'
>;

const filter = (name: string, rest?: Partial<GraphFilter>): GraphFilter => ({
  isActive: false,
  Label1: name.toLowerCase().replaceAll(' ', '_'),
  Outcome: name,
  includesWeekends: true,
  ...rest,
});

/** The periods of a portfolio's graph as of today, none of them active yet. */
export function getGraphFilters(texts: FilterTexts, withYearToDate = false): GraphFilters {
  const today = getNow();
  const filters: GraphFilters = {};
  for (const { count, unit, days } of PERIODS) {
    filters[`${count}${texts[`${unit}_text`]}`] = filter(`${count} ${unit}`, {
      days,
      firstDay: today.subtract(days - 1, 'day').format(DATE_FORMAT_BACKEND),
      includesWeekends: unit !== 'week',
    });
  }
  if (withYearToDate)
    filters[texts.year_to_date_text] = filter('Year to date', {
      firstDay: today.startOf('year').format(DATE_FORMAT_BACKEND),
    });
  filters[texts.max_text] = filter('Max');
  return filters;
}
