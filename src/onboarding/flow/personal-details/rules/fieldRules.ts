import { mixed, type Schema, string } from 'yup';

import { MIN_ALLOWED_DOB } from '@/constants/limits';
import { NAME_VALIDATION } from '@/constants/patterns';
import {
  dateValidation,
  maxDateValidation,
  mergeSchemas,
  minDateValidation,
  requiredValidation,
  stringValidation,
  trimValidation,
} from '@/forms-charts/form/validators';
import { maxDobDate } from '@/localisation/dates';
import type { Translations } from '@/localisation/strings';

const free = mixed().nullable();

/** A rule that depends on another field's value. */
export const depending = (
  key: string,
  holds: (value: unknown) => boolean,
  rule: Schema,
  otherwise: Schema = free,
) => free.when(key, ([value]) => (holds(value) ? rule : otherwise));

export const is = (wanted: string) => (value: unknown) => value === wanted;
export const isNot =
  (...others: string[]) =>
  (value: unknown) =>
    !others.some((other) => other === value);

/** The rules that the regions' forms share, with their messages. */
export function getFieldRules(errors: Translations['errors']) {
  const texts = errors.personal_detail;
  const required = requiredValidation('string', texts.required_text);
  const date = dateValidation(texts.required_text, texts.dob_format_text, texts.invalid_date_text);
  const length = (min: number, max: number) => stringValidation(min, max, errors);
  /** Required, and more than blanks. */
  const filled = (...rules: Schema[]) =>
    mergeSchemas(required, ...rules, trimValidation(texts.required_text));
  return {
    required,
    length,
    filled,
    legalName: (max: number) =>
      mergeSchemas(
        filled(length(1, max)),
        string().matches(NAME_VALIDATION, texts.name_invalid_text),
      ),
    expiry: mergeSchemas(date, minDateValidation(new Date(), texts.min_date_text)),
    dateOfBirth: mergeSchemas(
      date,
      minDateValidation(MIN_ALLOWED_DOB, texts.invalid_date_text),
      maxDateValidation(maxDobDate(), texts.max_date_text),
    ),
  };
}
