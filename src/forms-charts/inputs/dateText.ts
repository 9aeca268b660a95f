import { DATE_REGEX, DD_REGEX, DD_SLASH_MM_REGEX } from '@/constants/patterns';
import {
  COMMON_FULL_DATE_FORMAT,
  DATE_FORMAT_BACKEND,
  DATE_FORMAT_INPUT,
  format as write,
} from '@/localisation/dates';
import dayjs from '@/utils/dayjs';

/**
 * Puts a "/" after a day and a month that was just completed, unless somebody has just deleted it. Who types one all
 * the same has no second.
 */
export function withSlash(typed: string, before: string): string {
  if (typed === `${before}/` && before.endsWith('/')) return before;
  const isComplete = DD_REGEX.test(typed) || DD_SLASH_MM_REGEX.test(typed);
  return isComplete && before !== '' && !before.endsWith('/') ? `${typed}/` : typed;
}

/** A moment that falls on the written day by the phone's own clock, in every time zone. */
export function readDay(text: string, format = DATE_FORMAT_INPUT): Date | undefined {
  const day = dayjs.utc(text, format);
  if (text === '' || !day.isValid()) return undefined;
  const date = day.toDate();
  return date.getDate() === day.date() ? date : new Date(day.year(), day.month(), day.date());
}

/** Where a date picker starts. */
export function getDateFromString(
  text: string,
  minDate?: Date,
  maxDate?: Date,
  format?: string,
): Date {
  const date = readDay(text, format) ?? maxDate ?? minDate ?? new Date();
  // Pickers show the nearest day that they offer, but answer the one that they were given.
  if (maxDate && date > maxDate) return maxDate;
  return minDate && date < minDate ? minDate : date;
}

/** A date in words, for a field that nobody is typing into. Other texts stay as they are. */
export const getDisplayDate = (text: string): string =>
  DATE_REGEX.test(text)
    ? write(dayjs.utc(text, DATE_FORMAT_INPUT).format(DATE_FORMAT_BACKEND), COMMON_FULL_DATE_FORMAT)
    : text;
