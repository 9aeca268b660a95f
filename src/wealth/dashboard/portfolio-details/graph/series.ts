/*
 * Turns a period's records into lines to draw and its payouts into dividend marks. Payouts are
 * first added up by date, then joined to the records while a running total is kept, and the lines
 * are cut from those shared days.
 */
import type { HistoricalValue } from '@/store/portfolio/records';
import { sum } from '@/utils/decimal';

import { getTimeStamp } from './periods';

export interface GraphSeriesPoint extends HistoricalValue {
  value: number;
  timeStamp: number;
  /** Since the period began, this day included. */
  dividendPaidOut: string;
  hasDividendPaidOut: boolean;
}

interface Payout {
  date: string;
  amount: number;
}

const FIELDS = {
  investment: 'investmentAmount',
  value: 'nav',
  gapToBuffer: 'gapToBufferValue',
  cap: 'capValue',
  buffer: 'bufferValue',
} as const;

export type LineName = keyof typeof FIELDS;
export type GraphData = ReturnType<typeof convertData>;

/** The lines and the dividend marks of a period. A line that lacks a day is left empty. */
export function convertData(records: readonly HistoricalValue[], payouts: readonly Payout[]) {
  const paidOn = new Map<string, number>();
  // Payouts of one date are merged: 10 and 5 on the same day give a single mark of 15.
  for (const { date, amount } of payouts)
    paidOn.set(date, sum([paidOn.get(date), amount]).toNumber());

  // The running total follows the order of the records, so they have to come oldest first.
  let dividendPaidOut = '0';
  const days = records.map((record) => {
    const paid = paidOn.get(record.date);
    if (paid !== undefined) dividendPaidOut = sum([dividendPaidOut, paid]).toFixed();
    return {
      ...record,
      timeStamp: getTimeStamp(record.date),
      dividendPaidOut,
      hasDividendPaidOut: paid !== undefined,
    };
  });
  // A single null or undefined figure empties the whole line, while a zero counts as present.
  const line = (name: LineName): GraphSeriesPoint[] =>
    days.every((day) => day[FIELDS[name]] != null)
      ? days.map((day) => ({ ...day, value: Number(day[FIELDS[name]]) }))
      : [];

  return {
    lines: {
      investment: line('investment'),
      value: line('value'),
      gapToBuffer: line('gapToBuffer'),
      cap: line('cap'),
      buffer: line('buffer'),
    },
    dividendPoints: [...paidOn].map(([date, amount]) => ({
      date,
      amount,
      value: amount,
      timeStamp: getTimeStamp(date),
    })),
  };
}
