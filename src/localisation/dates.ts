import type { Dayjs } from 'dayjs';

import { type Country, LANGUAGES } from '@/constants/countries';
import { EXCHANGE_TIMEZONE } from '@/constants/money';
import { REGIONS } from '@/constants/regions';
import type { ExchangeEnum } from '@/constants/trade';
import dayjs from '@/utils/dayjs';

import { LocalizedStrings } from './strings';

// Dates with a month's name follow the app's language: they are for reading. What is sent, stored or read back takes a
// pattern of numbers, or dayjs's own format, which is always English.

export const DATE_FORMAT = 'D MMM YYYY';
export const FULL_MONTH_DATE_FORMAT = 'D MMMM YYYY';
export const FULL_MONTH_SHORT_YEAR_FORMAT = "DD MMMM 'YY";
export const COMMON_FULL_DATE_FORMAT = 'DD MMM YYYY';
export const MONTH_YEAR_FORMAT = 'MMM YYYY';
export const FULL_MONTH_YEAR_FORMAT = 'MMMM YYYY';
export const DATE_FORMAT_INPUT = 'DD/MM/YYYY';
export const DATE_FORMAT_BACKEND = 'YYYY-MM-DD';
export const STANDING_INSTRUCTION_DATE_FORMAT = 'DD-MMM-YYYY';
export const DATE_WITH_ORDINAL_FORMAT = 'Do MMM YYYY';
export const DATE_AND_MONTH = 'D MMM';
export const DATE_FORMAT_INPUT_WITH_TIME = 'DD/MM/YYYY HH:mm';
export const OPTION_EXPIRY_DATE_FORMAT = 'D MMM YYYY';
export const OPTION_SHORT_EXPIRY_DATE_FORMAT = "D MMM 'YY";

// The same in the other set of tokens, where days and years are small letters.
export const DATE_FORMAT_SMALL = 'd MMM yyyy';
/** @public */
export const DATE_FORMAT_FULL_MONTH = 'd MMMM yyyy';
export const DATE_FORMAT_2 = 'do MMM yyyy';
export const DATE_FORMAT_3 = 'yyyy-MM-dd';
export const MONTH_FORMAT = 'MMM yyyy';

export type DateValue = string | number | Date | Dayjs | null | undefined;

const isPlainDay = (value: DateValue): value is string =>
  typeof value === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(value);
/** The moment; a text without an offset is meant in UTC. */
const toMoment = (value: DateValue) => dayjs.utc(value ?? Number.NaN);

/** A plain day is the same everywhere; a moment falls on the day that it has in the zone. */
const inZone = (value: DateValue, zone: string): Dayjs =>
  isPlainDay(value) ? dayjs.tz(value, zone) : toMoment(value).tz(zone);
/** The moment of a record has its day and hour in the region, wherever the phone is. A date made on the phone keeps its own. */
const read = (value: DateValue): Dayjs =>
  isPlainDay(value) || value instanceof Date || dayjs.isDayjs(value)
    ? dayjs(value)
    : toMoment(value).tz(REGIONS[LocalizedStrings.country].timezone);

const WORDED_DATE = /(?:D\S*[ -])?MMMM?(?: D)?(?:,?[ -]'?YY(?:YY)?)?/;

/** "5 Mar 2024" is 2024年3月5日, and a time comes after its day. */
const toChinese = (pattern: string) =>
  pattern
    .replace(
      WORDED_DATE,
      (date) => `${date.includes('Y') ? 'YYYY年' : ''}M月${date.includes('D') ? 'D日' : ''}`,
    )
    .replace('h:mm A', 'HH:mm')
    .replace(/^(HH:mm.*), (.+)$/, '$2 $1')
    .replace('日, ', '日 ');

const write = (date: Dayjs, pattern: string) => {
  if (!date.isValid()) return '';
  const tokens = pattern.includes('yyyy')
    ? pattern
        .replace('yyyy', 'YYYY')
        .replace(/d(?!o)/g, 'D')
        .replace('do', 'Do')
    : pattern;
  const isChinese = LocalizedStrings.language === LANGUAGES.CHINESE;
  return date.format(isChinese ? toChinese(tokens) : tokens);
};

/** Any date in any of the patterns; "" without a date. */
export const format = (date: DateValue, pattern: string) => write(read(date), pattern);

/** What the region's calendar and clocks show now, as a date that plain days can be compared with. */
export const getNow = () => dayjs(format(Date.now(), 'YYYY-MM-DDTHH:mm:ss'));

/** The moment as the region's clocks show it. */
export const getBrokerageDate = (date: DateValue, region: Country) =>
  inZone(date, REGIONS[region].timezone);

/** Summer time has a name of its own in Australia. */
const zoneName = (date: Dayjs, region: Country) =>
  ({ sg: 'SGT', hk: 'HKT', au: date.utcOffset() === 660 ? 'AEDT' : 'AEST' })[region];

/** `z` writes the zone's short name. */
export function getBrokerageDateString(date: DateValue, region: Country, pattern: string): string {
  const local = getBrokerageDate(date, region);
  return write(local, pattern.replace(/\bz\b/, `[${zoneName(local, region)}]`));
}
/** @alias */
export const getTimezoneDateTime = getBrokerageDateString;

/** The moment as clocks show it where the exchange is. */
export const getTimezoneDate = (date: DateValue, exchange: ExchangeEnum) =>
  inZone(date, EXCHANGE_TIMEZONE[exchange]);

export const getLocalDateTime = (utcText: DateValue) => toMoment(utcText).local();

export const getUtcDate = (date: DateValue, pattern = DATE_FORMAT) =>
  write(toMoment(date), pattern);
export const getDate = (date: DateValue) => format(date, DATE_FORMAT);
export const getDateInMonthYear = (date: DateValue) => format(date, MONTH_YEAR_FORMAT);
export const getDateAndMonth = (date: DateValue) => format(date, DATE_AND_MONTH);
export const getDateWithOrdinal = (date: DateValue) => format(date, DATE_WITH_ORDINAL_FORMAT);

export function ordinal_suffix_of(day: number): string {
  const isTeen = day % 100 > 10 && day % 100 < 14;
  return `${day}${(!isTeen && ['th', 'st', 'nd', 'rd'][day % 10]) || 'th'}`;
}

export const convertBackendDateToInput = (text: string | null | undefined) =>
  format(text, DATE_FORMAT_INPUT);

export const isWeekend = (date: DateValue) => [0, 6].includes(read(date).day());

/** As the identity check takes the expiry of a Medicare card: "03/2027" becomes "2027-03". */
export const getPayloadMedicareDate = (text: string | null | undefined) =>
  (text ?? '').split('/').reverse().join('-');

/** Whether a card that expires in the month ("03/2027") is still valid. */
export function monthYearExpiryValidation(text: string): boolean {
  const [month = 0, year = 0] = text.split('/').map((part) => Number.parseInt(part, 10));
  const now = dayjs();
  const isOver = year < now.year() || (year === now.year() && month < now.month() + 1);
  return month > 0 && month < 13 && year < 2099 && !isOver;
}

const ADULT = 18;

/** The latest birthday that makes somebody old enough for an account, as forms write dates. */
export const maxDobDate = () => write(dayjs().subtract(ADULT, 'year'), DATE_FORMAT_INPUT);

const REBALANCE_NEWS_DAYS = 7;

/** Whether the latest rebalance is still news. Takes the date as English screens show it too, which phones can't read alone. */
export function checkTimestampToShowCard(text: DateValue) {
  const shown = typeof text === 'string' ? dayjs.utc(text, DATE_FORMAT, true) : toMoment(text);
  const date = shown.isValid() ? shown : toMoment(text);
  return dayjs().diff(date, 'day', true) <= REBALANCE_NEWS_DAYS;
}
