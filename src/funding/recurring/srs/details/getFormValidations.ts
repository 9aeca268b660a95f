import { mixed, object } from 'yup';

import { evalOpsList, type FormValues } from '@/forms-charts/form/criteria';

import { APPLIES, type FieldName, type ShownFields } from './detailFields';

type Texts = Record<
  | 'required'
  | 'invalid_character'
  | 'zip_length_too_short_text'
  | 'zip_exceeds_max_characters_text',
  string
>;
/** Answers with the message for a text that breaks it. */
type Rule = (texts: Texts, text: string) => string | undefined;

const POSTAL_CODE_LENGTH = 6;

const digitsOnly: Rule = (texts, text) =>
  /^\d+$/.test(text) ? undefined : texts.invalid_character;

const postalCodeValidation: Rule = (texts, text) => {
  if (text.length < POSTAL_CODE_LENGTH) return texts.zip_length_too_short_text;
  if (text.length > POSTAL_CODE_LENGTH) return texts.zip_exceeds_max_characters_text;
  return digitsOnly(texts, text);
};

const RULES: Partial<Record<FieldName, Rule>> = {
  zip: postalCodeValidation,
  employerPostalCode: postalCodeValidation,
  previousEmployerPostalCode: postalCodeValidation,
  yearsOfServiceAtCurrentCompany: digitsOnly,
  yearsOfServiceAtPreviousCompany: digitsOnly,
};

/** What is on the screen needs an answer, and nothing else does. The identity number can stand in for a TIN. */
export function getFormValidations(texts: Texts, shown: ShownFields, hasIdentityNumber: boolean) {
  const findError = (name: FieldName, value: unknown, values: FormValues) => {
    const criteria = APPLIES[name];
    if (typeof value === 'boolean' || (criteria && !evalOpsList(criteria, values)))
      return undefined;
    if (typeof value === 'string' && value.trim()) return RULES[name]?.(texts, value);
    return name === 'tin' && hasIdentityNumber ? undefined : texts.required;
  };
  const ruleOf = (name: FieldName) =>
    mixed().test((value, { parent, createError }) => {
      const message = findError(name, value, parent as FormValues);
      return message === undefined || createError({ message });
    });
  const names = Object.keys(shown) as FieldName[];
  return object(Object.fromEntries(names.map((name) => [name, ruleOf(name)])));
}
