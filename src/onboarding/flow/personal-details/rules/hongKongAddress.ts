import { type AnyObjectSchema, object } from 'yup';

import { RESIDENTIAL_STATUS } from '@/constants/onboarding';
import type { ValueChange } from '@/forms-charts/form/useValueChanges';
import {
  englishTextValidation,
  mergeSchemas,
  postalCodeValidation,
  trimValidation,
} from '@/forms-charts/form/validators';
import type { Translations } from '@/localisation/strings';
import type { DetailsValues, HeldDetails } from '@/onboarding/flow/personal-details/definition';
import { HONG_KONG } from '@/shared/onboarding/regions';

import { depending, getFieldRules, is, isNot } from './fieldRules';
import { trimmed } from './payloadParts';

const { PERMANENT_RESIDENT, FOREIGN_RESIDENT } = RESIDENTIAL_STATUS;

function getValidations({
  errorStrings: errors,
  countryName,
}: {
  errorStrings: Translations['errors'];
  countryName: string;
}): AnyObjectSchema {
  const { required, filled, length } = getFieldRules(errors);
  const english = englishTextValidation(errors.personal_detail.require_english_text);
  const local = mergeSchemas(required, trimValidation(errors.invalid_characters_text));
  const placeName = filled(length(3, 50), english);
  return object({
    country: required,
    street: filled(english),
    unit: depending('country', is(HONG_KONG), local),
    city: depending('country', isNot(countryName), placeName),
    state: depending('country', is(HONG_KONG), local, placeName),
    zip: depending('country', isNot(countryName), filled(postalCodeValidation(errors), english)),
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
  getValidations,
  getInitialValues,
  getPayloadValues: (values: DetailsValues): DetailsValues => ({
    ...values,
    ...trimmed(values, 'city', 'street', 'unit', 'state', 'zip'),
  }),
  /** A district is no state of another country. */
  getConsequences: ({ fieldName, prevValue }: ValueChange) =>
    fieldName === 'country' && prevValue ? { city: '', state: '', zip: '' } : undefined,
};
