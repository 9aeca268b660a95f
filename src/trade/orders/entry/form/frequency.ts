import { daysData, RecurringBuyTypeEnum, type RecurringDay } from '@/constants/money';
import { ordinal_suffix_of } from '@/localisation/dates';
import { isWeeklyOrBiWeekly } from '@/trade/orders/store/recurringOrders';
import type { RecurringFrequency } from '@/trade/orders/store/RRuleWrapper';

/** "Daily", "Weekly on Monday", "Monthly on 15th" */
export function getFrequencyText(type: RecurringBuyTypeEnum, timeLine: unknown): string {
  if (type === RecurringBuyTypeEnum.DAILY) return type;
  const day = isWeeklyOrBiWeekly(type)
    ? ((timeLine as Partial<RecurringDay> | undefined)?.fullForm ?? '')
    : ordinal_suffix_of(Number(timeLine));
  return `${type} on ${day}`;
}

/** A frequency on the day that was chosen if that fits it, else on today's; a weekend gives Monday. */
export function toFrequency(
  selectedType: RecurringBuyTypeEnum = RecurringBuyTypeEnum.MONTHLY,
  timeLine?: unknown,
): RecurringFrequency {
  const today = new Date();
  if (selectedType === RecurringBuyTypeEnum.DAILY) return { selectedType };
  if (selectedType === RecurringBuyTypeEnum.MONTHLY) {
    const isDay = typeof timeLine === 'number' && timeLine >= 1 && timeLine <= 31;
    return isDay
      ? { selectedType, recurringTimeLine: timeLine }
      : { selectedType, recurringTimeLine: today.getDate(), isDayProposed: true };
  }
  const label = (timeLine as Partial<RecurringDay> | undefined)?.label;
  const weekday = daysData.find((day) => day.label === label);
  return weekday
    ? { selectedType, recurringTimeLine: weekday }
    : {
        selectedType,
        recurringTimeLine: daysData[today.getDay() - 1] ?? daysData[0],
        isDayProposed: true,
      };
}

/** The day, if the customer has chosen it. */
export const getChosenDay = ({ recurringTimeLine, isDayProposed }: RecurringFrequency) =>
  isDayProposed ? undefined : recurringTimeLine;
