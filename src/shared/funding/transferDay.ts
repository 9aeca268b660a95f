import { daysData, TransferFrequency, type RecurringDay } from '@/constants/money';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { ordinal_suffix_of } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/strings';

const { DAILY, WEEKLY, BIWEEKLY } = TransferFrequency;

/** A weekday for weekly and biweekly transfers, else a day of the month. */
export type TransferDay = RecurringDay | number;

export interface Schedule {
  frequency: TransferFrequency;
  /** Missing where an instruction names no day that there is. */
  day: TransferDay | undefined;
}

type ByDay = Pick<StandingInstruction, 'frequency' | 'dayOrDate'>;

export const isByWeekday = (frequency: TransferFrequency) =>
  frequency === WEEKLY || frequency === BIWEEKLY;

/** As instructions name a day: 1 for Monday, or the day of the month. */
export const toDayOrDate = (day: TransferDay): number =>
  typeof day === 'number' ? day : day.value.weekday + 1;

export const readSchedule = ({ frequency, dayOrDate }: ByDay): Schedule => ({
  frequency,
  day: isByWeekday(frequency) ? daysData[dayOrDate - 1] : dayOrDate,
});

/** The day that was chosen if it fits the frequency, else the first one there is. */
export function withFrequency({ day }: Schedule, frequency: TransferFrequency): Schedule {
  const isWeekday = typeof day === 'object';
  if (isByWeekday(frequency)) return { frequency, day: isWeekday ? day : daysData[0] };
  return { frequency, day: isWeekday || day === undefined ? 1 : day };
}

interface Wording {
  /** "Mon" for "Monday" */
  hasShortDay?: boolean;
  isLowerCase?: boolean;
}

/** "Weekly on Monday", "Monthly on 15th"; a daily transfer has no day. */
export function getFrequencyTextValue(
  { frequency, day }: Schedule,
  { recurring, recurring_transfer_rules: texts }: Translations,
  { hasShortDay = false, isLowerCase = false }: Wording = {},
): string {
  const name = texts.recurringBuyOptions[frequency] ?? frequency;
  const word = isLowerCase ? name.toLocaleLowerCase() : name;
  if (frequency === DAILY) return word;
  return interpolate(recurring.frequency_value, {
    frequency: word,
    day: getDayText(day, texts, hasShortDay),
  });
}

/** What a transfer will take, from where and when: it stands beside the button that sets it up. */
export const describeTransfer = (
  {
    amount,
    currency,
    source,
    schedule,
  }: { amount: string | number; currency: string; source: string; schedule: Schedule },
  strings: Translations,
) =>
  interpolate(strings.recurring_transfer_rules.summary_text, {
    amount: formatCurrencyAmount(amount, currency),
    source,
    frequency: getFrequencyTextValue(schedule, strings, { isLowerCase: true }),
  });

export function getDayText(
  day: TransferDay | undefined,
  texts: Translations['recurring_transfer_rules'],
  hasShortDay = false,
): string {
  if (day === undefined) return '';
  if (typeof day === 'number')
    return texts.day_of_month_suffix
      ? `${day}${texts.day_of_month_suffix}`
      : ordinal_suffix_of(day);
  const { weekday } = day.value;
  return (hasShortDay ? texts.short_weekdays : texts.weekdays)[weekday] ?? '';
}
