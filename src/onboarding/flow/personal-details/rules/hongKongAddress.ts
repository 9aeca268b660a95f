import { type AnyObjectSchema, object } from 'yup';

import { RESIDENTIAL_STATUS } from '@/constants/onboarding';
import type { ValueChange } from '@/forms-charts/form/useValueChanges';
import {
  englishTextValidation,
  latinTextValidation,
  mergeSchemas,
  requiredPostalCode,
  trimValidation,
} from '@/forms-charts/form/validators';
import type { Translations } from '@/localisation/strings';
import type { DetailsValues, HeldDetails } from '@/onboarding/flow/personal-details/definition';
import { HONG_KONG } from '@/shared/onboarding/regions';

import { depending, getFieldRules, is, isNot } from './fieldRules';
import { postalCodeOf, trimmed } from './payloadParts';

const { PERMANENT_RESIDENT, FOREIGN_RESIDENT } = RESIDENTIAL_STATUS;

function getValidations({
  errorStrings: errors,
  countryName,
}: {
  errorStrings: Translations['errors'];
  countryName: string;
}): AnyObjectSchema {
  const { required, filled, length } = getFieldRules(errors);
  const { required_text: missing, require_english_text: notEnglish } = errors.personal_detail;
  const latin = latinTextValidation(notEnglish);
  const local = mergeSchemas(required, trimValidation(errors.invalid_characters_text));
  const placeName = filled(length(2, 50), latin);
  return object({
    country: required,
    street: filled(latin),
    unit: depending('country', is(HONG_KONG), local),
    city: depending('country', isNot(countryName), placeName),
    state: depending('country', is(HONG_KONG), local, placeName),
    zip: depending(
      'country',
      isNot(countryName),
      mergeSchemas(requiredPostalCode(errors, missing), englishTextValidation(notEnglish)),
    ),
  });
}

function getInitialValues({
  identityInformation,
  residentialInformation: residence,
  countryName,
}: HeldDetails & { countryName: string }): DetailsValues {
  const status = residence?.residentialStatus;
  const livesHere = status === PERMANENT_RESIDENT || status === FOREIGN_RESIDENT;
  return {
    ...identityInformation,
    ...residence,
    country: residence?.country || (livesHere ? countryName : undefined),
  };
}

export const hongKongAddressRules = {
  optional: ['unit', 'city', 'zip'] as const,
  getValidations,
  getInitialValues,
  getPayloadValues: (values: DetailsValues): DetailsValues => ({
    ...values,
    ...trimmed(values, 'city', 'street', 'unit', 'state'),
    ...postalCodeOf(values),
  }),
  /** A district is no state of another country. */
  getConsequences: ({ fieldName, prevValue }: ValueChange) =>
    fieldName === 'country' && prevValue ? { city: '', state: '', zip: '' } : undefined,
};
