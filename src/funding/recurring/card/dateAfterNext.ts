import { RecurringBuyTypeEnum } from '@/constants/money';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { DATE_FORMAT_BACKEND } from '@/localisation/dates';
import dayjs from '@/utils/dayjs';

const { DAILY, WEEKLY, BIWEEKLY, MONTHLY } = RecurringBuyTypeEnum;
const DAYS = { [DAILY]: 1, [WEEKLY]: 7, [BIWEEKLY]: 14 };

/** The day on which the money moves if the next transfer is skipped. */
export function dateAfterNext({
  skipDate,
  frequency,
  dayOrDate,
}: Pick<StandingInstruction, 'skipDate' | 'frequency' | 'dayOrDate'>): string {
  const next = dayjs(skipDate);
  if (frequency !== MONTHLY) return next.add(DAYS[frequency], 'day').format(DATE_FORMAT_BACKEND);
  // A transfer on the 31st is made on the last day of a shorter month, and on the 31st again after it.
  const month = next.add(1, 'month');
  return month.date(Math.min(dayOrDate, month.daysInMonth())).format(DATE_FORMAT_BACKEND);
}
