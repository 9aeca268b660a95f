import { object } from 'yup';

import { RESIDENTIAL_STATUS } from '@/constants/onboarding';
import type { ValueChange } from '@/forms-charts/form/useValueChanges';
import { requiredPostalCode } from '@/forms-charts/form/validators';
import type {
  DetailsValues,
  HeldDetails,
  PayloadContext,
  Place,
  RuleSources,
} from '@/onboarding/flow/personal-details/definition';
import { HONG_KONG, isForeigner, SINGAPORE } from '@/shared/onboarding/regions';

import { depending, getFieldRules, is, isNot } from './fieldRules';
import { postalCodeOf, toPerson, trimmed } from './payloadParts';

const { CITIZEN, FOREIGN_RESIDENT, FOREIGN_RESIDENT_OUTSIDE } = RESIDENTIAL_STATUS;

function getEditValidations({ errors, countryName }: RuleSources) {
  const { required, filled, length, legalName, dateOfBirth, expiry } = getFieldRules(errors);
  return object({
    name: legalName(50),
    aliasName: length(0, 50),
    gender: required,
    dateOfBirth,
    residentialStatus: required,
    citizenship: required,
    identityNumber: filled(length(5, 30)),
    passExpiryDate: depending('residentialStatus', is(FOREIGN_RESIDENT), expiry),
    passportExpiryDate: depending('residentialStatus', is(FOREIGN_RESIDENT_OUTSIDE), expiry),
    country: required,
    street: filled(),
    unit: depending('country', is(HONG_KONG), filled(length(1, 50))),
    city: depending('country', isNot(countryName, HONG_KONG), filled(length(2, 50))),
    state: depending('country', isNot(countryName), filled(length(2, 50))),
    zip: depending(
      'country',
      isNot(HONG_KONG),
      requiredPostalCode(errors, errors.personal_detail.required_text),
    ),
  });
}

function getEditPayload({ address, ...values }: DetailsValues, { countryName }: PayloadContext) {
  const { country } = values;
  const userDetails = {
    ...toPerson(values),
    ...trimmed(values, 'aliasName', 'street', 'unit'),
    ...postalCodeOf(values),
    city: country === countryName || country === HONG_KONG ? country : values.city?.trim(),
    state: country === countryName ? country : values.state?.trim(),
  };
  return { userDetails };
}

/** The search's mapping leaves the street out, but nobody should have to type what they just chose. */
function getAddressValues({
  parsedAddress: { unit = '', zip = '' },
  address_components: parts,
}: Place): DetailsValues {
  const street = ['street_number', 'route']
    .flatMap((type) => parts.find(({ types }) => types.includes(type))?.long_name ?? [])
    .join(' ');
  return { unit, zip, ...(street !== '' && { street }) };
}

/** What was entered for one status or country mustn't travel on, hidden, with another. */
function getConsequences({ fieldName, value, prevValue }: ValueChange): DetailsValues | undefined {
  if (fieldName === 'country' && prevValue) return { address: '', city: '', state: '', zip: '' };
  if (fieldName !== 'residentialStatus') return undefined;
  const isOtherDocument = Boolean(prevValue) && (isForeigner(value) || isForeigner(prevValue));
  return {
    ...(value === CITIZEN && { citizenship: SINGAPORE }),
    ...(prevValue === CITIZEN && { citizenship: '' }),
    ...(isOtherDocument && { identityNumber: '', passExpiryDate: '', passportExpiryDate: '' }),
  };
}

export const singaporeEditRules = {
  optional: ['aliasName', 'unit', 'zip'] as const,
  getValidations: getEditValidations,
  getPayloadValues: getEditPayload,
  getInitialValues: (held: HeldDetails): DetailsValues => ({
    ...held.identityInformation,
    ...held.residentialInformation,
  }),
  getAddressValues,
  getConsequences,
};

/** The newer forms also ask which part of the name is which. */
export const singaporeRules = {
  ...singaporeEditRules,
  getValidations: (sources: RuleSources) => {
    const name = getFieldRules(sources.errors).legalName(50);
    return getEditValidations(sources).shape({ firstName: name, lastName: name });
  },
  getPayloadValues: (values: DetailsValues, context: PayloadContext) =>
    getEditPayload({ ...values, ...trimmed(values, 'firstName', 'lastName') }, context),
  getInitialValues: (held: HeldDetails): DetailsValues => ({
    ...singaporeEditRules.getInitialValues(held),
    ...held.firstAndLastName,
  }),
};
