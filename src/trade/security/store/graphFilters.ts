import { ExchangeEnum } from '@/constants/trade';
import type { ValueOf } from '@/constants/valueOf';

/** Durations of the price history. */
export const GraphFilterDurationEnum = {
  ONE_DAY: 'ONE_DAY',
  ONE_WEEK: 'ONE_WEEK',
  ONE_MONTH: 'ONE_MONTH',
  THREE_MONTHS: 'THREE_MONTHS',
  ONE_YEAR: 'ONE_YEAR',
  YEAR_TO_DATE: 'YEAR_TO_DATE',
  FIVE_YEARS: 'FIVE_YEARS',
  /** Before the opening and after the close; US only */
  ONE_DAY_PRE_POST: 'ONE_DAY_PRE_POST',
} as const;
export type GraphFilterDurationEnum = ValueOf<typeof GraphFilterDurationEnum>;

const DEFAULT_STOCK_GRAPH_FILTERS: readonly GraphFilterDurationEnum[] = [
  GraphFilterDurationEnum.ONE_DAY,
  GraphFilterDurationEnum.ONE_WEEK,
  GraphFilterDurationEnum.ONE_MONTH,
  GraphFilterDurationEnum.THREE_MONTHS,
  GraphFilterDurationEnum.ONE_YEAR,
  GraphFilterDurationEnum.YEAR_TO_DATE,
  GraphFilterDurationEnum.FIVE_YEARS,
];

/** Funds are priced once a day. */
const GRAPH_FILTERS_FOR_EXCHANGE: Partial<Record<string, readonly GraphFilterDurationEnum[]>> = {
  [ExchangeEnum.UCITS]: [
    GraphFilterDurationEnum.ONE_WEEK,
    GraphFilterDurationEnum.THREE_MONTHS,
    GraphFilterDurationEnum.YEAR_TO_DATE,
    GraphFilterDurationEnum.ONE_YEAR,
    GraphFilterDurationEnum.FIVE_YEARS,
  ],
};

export const getGraphFilters = (exchange: string) =>
  GRAPH_FILTERS_FOR_EXCHANGE[exchange] ?? DEFAULT_STOCK_GRAPH_FILTERS;
