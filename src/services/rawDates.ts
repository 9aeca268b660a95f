import { ordinal_suffix_of } from '@/localisation/dates';

import { captureMessage } from './crashReporting';

// Dates of managed portfolios, from the services' "2024-03-05". What is no date comes back as it is.

type RawDate = string | null | undefined;

const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

function partsOf(date: RawDate) {
  const month = MONTHS[Number(date?.slice(5, 7)) - 1];
  return date && month ? { day: date.slice(8), month, year: date.slice(0, 4) } : undefined;
}

/** "05th Mar 2024" */
export function rawDateToRequiredDate<Date extends RawDate>(date: Date): string | Date {
  const parts = partsOf(date);
  if (!parts) return date;
  const { day, month, year } = parts;
  return `${day}${ordinal_suffix_of(Number(day)).slice(-2)} ${month} ${year}`;
}

/** "5 Mar 2024", or "5 Mar, 2024" */
export function rawDateToRequiredDateWith<Date extends RawDate>(
  date: Date,
  comma = false,
): string | Date {
  const parts = partsOf(date);
  if (!parts) return date;
  const { day, month, year } = parts;
  return `${day.replace(/^0+/, '')} ${month}${comma ? ',' : ''} ${year}`;
}

/** "05 Mar 2024" */
export function rawDateToRequiredDateWithoutSuperscript<Date extends RawDate>(
  date: Date,
): string | Date {
  const parts = partsOf(date);
  if (parts) return `${parts.day} ${parts.month} ${parts.year}`;
  if (date) captureMessage(`Date should be in YYYY MM DD format but found ${date}`, { date });
  return date;
}
