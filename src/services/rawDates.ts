import {
  COMMON_FULL_DATE_FORMAT,
  DATE_FORMAT,
  format,
  ordinal_suffix_of,
} from '@/localisation/dates';

import { captureMessage } from './crashReporting';

// Dates of managed portfolios, from the services' "2024-03-05". What is no date comes back as it is.

type RawDate = string | null | undefined;

const readDay = (date: RawDate) =>
  /^\d{4}-(0[1-9]|1[0-2])-\d\d/.test(date ?? '') ? date?.slice(0, 10) : undefined;

/** "05th Mar 2024" */
export function rawDateToRequiredDate<Date extends RawDate>(date: Date): string | Date {
  const day = readDay(date);
  if (!day) return date;
  const suffix = ordinal_suffix_of(Number(day.slice(8))).slice(-2);
  return format(day, `DD[${suffix}] MMM YYYY`);
}

/** "5 Mar 2024", or "5 Mar, 2024" */
export function rawDateToRequiredDateWith<Date extends RawDate>(
  date: Date,
  comma = false,
): string | Date {
  const day = readDay(date);
  return day ? format(day, comma ? 'D MMM, YYYY' : DATE_FORMAT) : date;
}

/** "05 Mar 2024" */
export function rawDateToRequiredDateWithoutSuperscript<Date extends RawDate>(
  date: Date,
): string | Date {
  const day = readDay(date);
  if (day) return format(day, COMMON_FULL_DATE_FORMAT);
  if (date) captureMessage(`Date should be in YYYY MM DD format but found ${date}`, { date });
  return date;
}
