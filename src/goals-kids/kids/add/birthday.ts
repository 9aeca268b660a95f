import { DATE_REGEX, LITERAL_DATE_REGEX } from '@/constants/patterns';
import {
  DATE_FORMAT,
  DATE_FORMAT_BACKEND,
  DATE_FORMAT_INPUT,
  FULL_MONTH_DATE_FORMAT,
  getNow,
} from '@/localisation/dates';
import type { Translations } from '@/localisation/strings';
import dayjs from '@/utils/dayjs';

const FORMATS = [DATE_FORMAT_INPUT, DATE_FORMAT, FULL_MONTH_DATE_FORMAT];

function read(text: string) {
  const dates = FORMATS.map((format) => dayjs.utc(text, format, true));
  return dates.find((date) => date.isValid()) ?? dayjs(null);
}

/** What is wrong with a child's birthday as it was typed; "" when nothing is. It may be left out. */
export function validateDate(text: string, errors: Translations['errors']['personal_detail']) {
  const typed = text.trim();
  if (!typed) return '';
  if (!DATE_REGEX.test(typed) && !LITERAL_DATE_REGEX.test(typed)) return errors.dob_format_text;
  const date = read(typed);
  const isBorn = date.format(DATE_FORMAT_BACKEND) <= getNow().format(DATE_FORMAT_BACKEND);
  return date.isValid() && isBorn ? '' : errors.invalid_date_text;
}

export const toBackendDate = (text: string) =>
  text.trim() ? read(text.trim()).format(DATE_FORMAT_BACKEND) : null;
