import { type Options, RRule } from 'rrule';

import { RECURRENCES, RecurringBuyTypeEnum, type RecurringDay } from '@/constants/money';
import { DAYS_BASED_ON_MONTH_SELECTION } from '@/constants/trade';

/**
 * A recurrence rule after RFC 5545. For screens alone: the library behind it is large, so what the start needs of a
 * rule is read by `recurringListTransformer`.
 */
export class RRuleWrapper {
  static readonly FREQUENCIES = RRule.FREQUENCIES;

  static readonly YEARLY = RRule.YEARLY;
  static readonly MONTHLY = RRule.MONTHLY;
  static readonly WEEKLY = RRule.WEEKLY;
  static readonly DAILY = RRule.DAILY;
  static readonly HOURLY = RRule.HOURLY;
  static readonly MINUTELY = RRule.MINUTELY;
  static readonly SECONDLY = RRule.SECONDLY;

  static readonly MO = RRule.MO;
  static readonly TU = RRule.TU;
  static readonly WE = RRule.WE;
  static readonly TH = RRule.TH;
  static readonly FR = RRule.FR;
  static readonly SA = RRule.SA;
  static readonly SU = RRule.SU;

  /** In the order in which the text names them. */
  readonly origOptions: Partial<Options>;
  readonly rrule: RRule;

  constructor(options: Partial<Options> = {}) {
    this.origOptions = options;
    this.rrule = new RRule(options);
  }

  /** None for a text that is no rule. */
  static getRruleFromString(text: string | null | undefined): RRule | null {
    if (text === null || text === undefined) return null;
    try {
      return RRule.fromString(text);
    } catch {
      return null;
    }
  }

  toString() {
    return this.rrule.toString();
  }

  /** A rule without `count` or `until` goes on for thousands of years, unless `goOn` ends it. */
  all(goOn?: (date: Date, index: number) => boolean) {
    return this.rrule.all(goOn);
  }

  valueOf() {
    return this.rrule.valueOf();
  }
}

/** How often a recurring buy repeats, and on which day. */
export type RecurringFrequency = {
  /** It is that of the day on which the form was opened, and nobody has chosen it. */
  isDayProposed?: boolean;
} & (
  | { selectedType: typeof RecurringBuyTypeEnum.DAILY; recurringTimeLine?: unknown }
  | {
      selectedType: typeof RecurringBuyTypeEnum.WEEKLY | typeof RecurringBuyTypeEnum.BIWEEKLY;
      recurringTimeLine: RecurringDay;
    }
  | { selectedType: typeof RecurringBuyTypeEnum.MONTHLY; recurringTimeLine: number }
);

/** In the order in which the text of a rule names them. */
function optionsOf(frequency: RecurringFrequency): Partial<Options> {
  const { interval } = RECURRENCES[frequency.selectedType];
  switch (frequency.selectedType) {
    case RecurringBuyTypeEnum.DAILY:
      return { freq: RRule.DAILY, interval };
    case RecurringBuyTypeEnum.WEEKLY:
    case RecurringBuyTypeEnum.BIWEEKLY:
      return {
        freq: RRule.WEEKLY,
        byweekday: frequency.recurringTimeLine.value.weekday,
        interval,
      };
    case RecurringBuyTypeEnum.MONTHLY: {
      const day = frequency.recurringTimeLine;
      const daysInstead = DAYS_BASED_ON_MONTH_SELECTION[day];
      return daysInstead
        ? { freq: RRule.MONTHLY, bymonthday: [...daysInstead], interval, bysetpos: -1 }
        : { freq: RRule.MONTHLY, bymonthday: day, interval };
    }
  }
}

export const getRecurrenceRule = (frequency: RecurringFrequency) =>
  new RRuleWrapper(optionsOf(frequency));
