import { object, type Schema, string } from 'yup';

import { isMedicareNumber } from '@/constants/identityNumbers';
import { AU_ID_TYPE, DATED_MEDICARE_CARDS } from '@/constants/onboarding';
import { NAME_VALIDATION } from '@/constants/patterns';
import type { ValueChange } from '@/forms-charts/form/useValueChanges';
import { mergeSchemas } from '@/forms-charts/form/validators';
import { getPayloadMedicareDate, monthYearExpiryValidation } from '@/localisation/dates';
import type {
  DetailsValues,
  HeldDetails,
  RuleSources,
} from '@/onboarding/flow/personal-details/definition';
import type { UserDetails } from '@/store/user/records';

import { getAustralianAddressShape } from './australianAddress';
import { depending, getFieldRules, is } from './fieldRules';
import { genderOf, postalCodeOf, splitBirthday, toSentDate, trimmed } from './payloadParts';

const { DRIVING_LICENSE, PASSPORT, MEDICARE } = AU_ID_TYPE;
const isDated = (colour: unknown) => DATED_MEDICARE_CARDS.includes(colour);
const ID_NUMBER = /^[A-Za-z0-9 ]*$/;

function getEditValidations({ errors }: RuleSources) {
  const { required, filled, length, legalName, dateOfBirth, expiry } = getFieldRules(errors);
  const texts = errors.personal_detail;
  const number = filled(string().matches(ID_NUMBER, errors.invalid_characters_text), length(4, 20));
  const month = filled(
    string().matches(/^(?:0[1-9]|1[0-2])\/20\d{2}$/, texts.month_format_text),
    string().test('valid', texts.min_date_text, (typed = '') => monthYearExpiryValidation(typed)),
  );
  const only = (idType: string, rules: Record<string, Schema>) =>
    Object.fromEntries(
      Object.entries(rules).map(([name, rule]) => [name, depending('idType', is(idType), rule)]),
    );
  return object({
    firstName: legalName(50),
    middleName: mergeSchemas(
      length(0, 50),
      string()
        .trim()
        .matches(NAME_VALIDATION, { message: texts.name_invalid_text, excludeEmptyString: true }),
    ),
    lastName: legalName(50),
    gender: required,
    dateOfBirth,
    citizenship: required,
    idType: required,
    ...only(DRIVING_LICENSE, {
      drivingLicenseState: required,
      drivingLicenseNumber: number,
      drivingLicenseIdentityNumber: number,
      drivingLicenseExpiryDate: expiry,
    }),
    ...only(PASSPORT, {
      passportCountry: required,
      passportNumber: number,
      passportExpiryDate: expiry,
    }),
    ...only(MEDICARE, {
      medicareNumber: filled(
        string()
          .trim()
          .test('slip', texts.medicare_number_text, (typed = '') => isMedicareNumber(typed)),
      ),
      medicareReference: filled(
        string()
          .trim()
          .matches(/^[1-9]$/, texts.medicare_reference_text),
      ),
      medicareColor: required,
      medicareExpiryDate: depending('medicareColor', isDated, expiry, month),
    }),
  });
}

/** The chosen document's record alone, whatever was typed for another or is held from an earlier choice. */
const documentsOf = (values: DetailsValues): UserDetails => ({
  driversLicenseInformation: undefined,
  passportInformation: undefined,
  medicareInformation: undefined,
  ...chosenDocument(values),
});

function chosenDocument(values: DetailsValues): UserDetails {
  switch (values.idType) {
    case DRIVING_LICENSE:
      return {
        driversLicenseInformation: {
          drivingLicenseNumber: values.drivingLicenseNumber?.trim() ?? '',
          drivingLicenseState: values.drivingLicenseState ?? '',
          drivingLicenseExpiryDate: toSentDate(values.drivingLicenseExpiryDate),
          drivingLicenseIdentityNumber: values.drivingLicenseIdentityNumber ?? '',
        },
      };
    case PASSPORT:
      return {
        passportInformation: {
          passportCountry: values.passportCountry ?? '',
          passportNumber: values.passportNumber?.trim() ?? '',
          passportExpiryDate: toSentDate(values.passportExpiryDate),
        },
      };
    case MEDICARE:
      return {
        medicareInformation: {
          medicareNumber: values.medicareNumber?.trim() ?? '',
          medicareReference: values.medicareReference?.trim() ?? '',
          medicareColor: values.medicareColor ?? '',
          medicareExpiryDate: getPayloadMedicareDate(values.medicareExpiryDate),
        },
      };
    default:
      return {};
  }
}

/** A day is no month, nor the other way round. */
const getConsequences = ({ fieldName, value, prevValue }: ValueChange) =>
  fieldName === 'medicareColor' && isDated(value) !== isDated(prevValue)
    ? { medicareExpiryDate: '' }
    : undefined;

export const australianEditRules = {
  optional: ['middleName'] as const,
  getConsequences,
  getValidations: getEditValidations,
  getInitialValues: (held: HeldDetails): DetailsValues => ({ ...held.identityInformation }),
  getPayloadValues: (values: DetailsValues): { userDetails: UserDetails } => ({
    userDetails: {
      firstName: values.firstName?.trim(),
      middleName: values.middleName?.trim(),
      lastName: values.lastName?.trim(),
      gender: genderOf(values),
      ...splitBirthday(values.dateOfBirth),
      citizenship: values.citizenship?.trim(),
      idType: values.idType,
      ...documentsOf(values),
    },
  }),
};

/** The document together with the address that it is checked against. */
export const australianIdentityRules = {
  optional: ['middleName', 'unit', 'zip'] as const,
  getConsequences,
  getValidations: (sources: RuleSources) =>
    getEditValidations(sources).shape(getAustralianAddressShape(sources.errors)),
  getInitialValues: (held: HeldDetails): DetailsValues => ({
    ...held.identityInformation,
    ...held.residentialInformation,
  }),
  getPayloadValues: (values: DetailsValues): { userDetails: UserDetails } => ({
    userDetails: {
      ...values,
      ...trimmed(values, 'firstName', 'lastName'),
      ...postalCodeOf(values),
      gender: genderOf(values),
      ...splitBirthday(values.dateOfBirth),
      ...documentsOf(values),
    },
  }),
};
