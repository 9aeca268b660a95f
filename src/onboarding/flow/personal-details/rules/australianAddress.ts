import { type AnyObjectSchema, boolean, object, string } from 'yup';

import { ADDRESS_REGEX, PLACE_NAME_REGEX } from '@/constants/patterns';
import { toPostalCode } from '@/constants/postalCodes';
import {
  asciiValidation,
  latinTextValidation,
  mergeSchemas,
  notAllNumeric,
  requiredPostalCode,
} from '@/forms-charts/form/validators';
import type { Translations } from '@/localisation/strings';
import type {
  DetailsValues,
  HeldDetails,
  Place,
} from '@/onboarding/flow/personal-details/definition';
import { AUSTRALIA, AUSTRALIAN_STATES } from '@/shared/onboarding/regions';

import { depending, is } from './fieldRules';

type Errors = Translations['errors'];

export function getAustralianAddressShape(errors: Errors) {
  const { required_text: missing } = errors.personal_detail;
  const { exceeds_max_characters_text: tooLong } = errors;
  const text = string().trim();
  const required = text.required(missing);
  const ascii = asciiValidation(errors).trim();
  const latin = latinTextValidation(errors.invalid_characters_error);
  const notOnlyDigits = notAllNumeric(errors).trim();
  return {
    unit: mergeSchemas(text.max(15, tooLong), ascii),
    streetNo: mergeSchemas(
      required,
      text.max(15, tooLong),
      text.matches(ADDRESS_REGEX.STREET_NO, errors.address.street_no),
    ),
    street: mergeSchemas(
      required,
      latin,
      notOnlyDigits,
      text.min(2, errors.length_too_short_text).max(50, tooLong),
    ),
    suburb: mergeSchemas(
      required,
      latin,
      text.max(50, tooLong),
      text.matches(ADDRESS_REGEX.SUBURB, errors.address.suburb),
    ),
    state: depending(
      'country',
      is(AUSTRALIA),
      required.oneOf(Object.values(AUSTRALIAN_STATES), missing),
      mergeSchemas(
        required,
        latin,
        notOnlyDigits,
        text.max(50, tooLong),
        text.matches(PLACE_NAME_REGEX, errors.alphabets_only_error_text),
      ),
    ),
    zip: mergeSchemas(requiredPostalCode(errors, missing), asciiValidation(errors)),
    country: required,
  };
}

/** Some addresses have come with the letters of the licence. */
const inFull = (state = '') => AUSTRALIAN_STATES[state] ?? state;

type Start = Pick<HeldDetails, 'residentialInformation'> &
  Pick<DetailsValues, 'confirmResidentialAddress' | 'country' | 'allFieldVisible'>;

export const australianAddressRules = {
  optional: ['unit', 'zip'] as const,
  /** They hold for hidden fields too: nobody goes on before the whole address was seen and confirmed. */
  getValidations: ({ errorStrings }: { errorStrings: Errors }): AnyObjectSchema => {
    const { required_text: missing } = errorStrings.personal_detail;
    return object({
      ...getAustralianAddressShape(errorStrings),
      confirmResidentialAddress: boolean().required(missing).isTrue(missing),
    });
  },
  getInitialValues: ({
    residentialInformation,
    confirmResidentialAddress,
    country,
    allFieldVisible,
  }: Start): DetailsValues => ({
    ...residentialInformation,
    state: inFull(residentialInformation?.state),
    confirmResidentialAddress,
    country,
    allFieldVisible,
  }),
  getPayloadValues: ({
    unit,
    streetNo,
    street,
    suburb,
    state,
    zip,
    country,
  }: DetailsValues): DetailsValues => ({
    unit,
    streetNo,
    street,
    suburb,
    state,
    zip: zip && toPostalCode(country, zip),
    country,
  }),
  /** Nothing of an earlier address stays, its confirmation least of all. */
  getAddressValues: ({ parsedAddress }: Place): DetailsValues => {
    const {
      unit = '',
      streetNo = '',
      street = '',
      suburb = '',
      state = '',
      zip = '',
    } = parsedAddress;
    return {
      unit,
      streetNo,
      street,
      suburb,
      state: inFull(state),
      zip,
      allFieldVisible: true,
      confirmResidentialAddress: false,
    };
  },
};
