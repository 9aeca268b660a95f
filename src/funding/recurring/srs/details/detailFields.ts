/*
 * Holds the tables behind the details form: which fields a server code asks for, and on which
 * answers a field depends. A field passes two tests: fieldsVisibility decides from the codes
 * whether it is part of the form, and APPLIES whether the current answers bring it up. The field
 * names and value types are derived from the code table, so the compiler checks the other tables
 * against it.
 */
import { EMPLOYMENT_TYPE } from '@/constants/onboarding';
import type { FieldCriterion } from '@/forms-charts/form/criteria';

/**
 * Compared with the values of the two employer country fields, so it has to match the way they
 * store the country.
 */
export const SINGAPORE = 'Singapore';
const OTHER_SOURCE = 'OTHERS';

/** By these codes the server names what it still lacks. */
const FIELDS_BY_CODE = {
  TAX_RESIDENT_SINGAPORE: ['taxResident'],
  NRIC_FIN: ['tin'],
  GENDER: ['gender'],
  MARITAL_STATUS: ['maritalStatus'],
  RACE: ['race'],
  COUNTRY_OF_BIRTH: ['birthCountry'],
  HIGHEST_LEVEL_OF_EDUCATION: ['highestLevelOfEducation'],
  NET_LIQUID_ASSETS: ['srsNetLiquidAsset'],
  CURRENT_RESIDENCE_STATUS: ['residenceOwnershipStatus'],
  POSTAL_CODE_CURRENT_RESIDENCE: ['zip'],
  CURRENT_EMPLOYMENT_STATUS: ['employmentStatus', 'isPreviouslyEmployed'],
  NAME_OF_EMPLOYER: ['employer', 'previousEmployer'],
  EMPLOYMENT_POSITION: ['position', 'previousPosition'],
  YEARS_OF_SERVICE_CURRENT_COMPANY: [
    'yearsOfServiceAtCurrentCompany',
    'yearsOfServiceAtPreviousCompany',
  ],
  COUNTRY_OF_EMPLOYER: ['employerCountry', 'previousEmployerCountry'],
  POSTAL_CODE_OF_EMPLOYER: ['employerPostalCode', 'previousEmployerPostalCode'],
  ADDRESS_OF_EMPLOYER: ['employerAddress', 'previousEmployerAddress'],
  ANNUAL_INCOME: ['annualIncome'],
  SOURCE_OF_FUNDS: ['sourceOfFunds', 'sourceOfFundsIfOthersSelected'],
} as const;

/**
 * Union of the names in the table's lists; a name added there becomes valid in the types below.
 */
export type FieldName = (typeof FIELDS_BY_CODE)[keyof typeof FIELDS_BY_CODE][number];
export type ShownFields = Partial<Record<FieldName, true>>;

type YesOrNo = 'taxResident' | 'isPreviouslyEmployed';
/**
 * Each value is optional, since a field may be unasked or unanswered.
 */
export type DetailValues = { [Name in FieldName]?: Name extends YesOrNo ? boolean : string };

/**
 * One code may stand for several fields: ['CURRENT_EMPLOYMENT_STATUS'] gives { employmentStatus:
 * true, isPreviouslyEmployed: true }. Codes that the table doesn't have are dropped, and an empty
 * list gives {}.
 */
export const fieldsVisibility = (codes: readonly string[]): ShownFields =>
  Object.fromEntries(
    Object.entries(FIELDS_BY_CODE)
      .filter(([code]) => codes.includes(code))
      .flatMap(([, names]) => names.map((name) => [name, true])),
  );

const when = (key: FieldName, ...values: unknown[]): FieldCriterion => ({ key, op: 'IN', values });

const { EMPLOYED, SELF_EMPLOYED, UNEMPLOYED, RETIRED } = EMPLOYMENT_TYPE;
export const hasJob = [when('employmentStatus', EMPLOYED, SELF_EMPLOYED)];
export const hasNoJob = [when('employmentStatus', UNEMPLOYED)];
/**
 * Two ways lead to a former job: retired, or unemployed with isPreviouslyEmployed true. The second
 * names hasNoJob as its condition, because that answer by itself doesn't tell the present status.
 */
export const hadJob = [
  when('employmentStatus', RETIRED),
  { ...when('isPreviouslyEmployed', true), when: hasNoJob },
];
export const hasOtherSource = [when('sourceOfFunds', OTHER_SOURCE)];

/** Fields that only some answers bring up. The form and its rules both follow this table. */
export const APPLIES: Partial<Record<FieldName, readonly FieldCriterion[]>> = {
  tin: [when('taxResident', true)],
  isPreviouslyEmployed: hasNoJob,
  employer: hasJob,
  position: hasJob,
  yearsOfServiceAtCurrentCompany: hasJob,
  employerCountry: hasJob,
  employerPostalCode: [{ ...when('employerCountry', SINGAPORE), when: hasJob }],
  employerAddress: hasJob,
  previousEmployer: hadJob,
  previousPosition: hadJob,
  yearsOfServiceAtPreviousCompany: hadJob,
  previousEmployerCountry: hadJob,
  previousEmployerPostalCode: [{ ...when('previousEmployerCountry', SINGAPORE), when: hadJob }],
  previousEmployerAddress: hadJob,
  sourceOfFundsIfOthersSelected: hasOtherSource,
};
