import type { AnyObjectSchema } from 'yup';

import type { DistrictOption } from '@/app/init/store/slice';
import type { Country } from '@/constants/countries';
import type { FormValues } from '@/forms-charts/form/criteria';
import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { ValueChange } from '@/forms-charts/form/useValueChanges';
import type { Translations } from '@/localisation/strings';
import type { AddressDetails } from '@/store/account/addressThunks';
import type { UserDetails } from '@/store/user/records';
import type { IdentityInformation, ResidentialInformation } from '@/store/user/transforms';

import type { OptionalPart } from './rules/payloadParts';

/** Named after the fields of the customer's details, with days as they are typed. */
export interface DetailsValues
  extends Omit<UserDetails, 'gender'>, IdentityInformation, ResidentialInformation {
  /** What was typed into the address search. */
  address?: string;
  /** The fields behind "Can't find your address?" are open. */
  allFieldVisible?: boolean;
  haveLocalBankAccount?: boolean;
}

export type Place = AddressDetails['result'] & { parsedAddress: Record<string, string> };

/** Without a name it is no value: a heading or a note between the fields. */
export type DetailsField =
  | FieldConfig
  | { name?: undefined; component: FieldConfig['component']; [setting: string]: unknown };

export interface FieldSources {
  labels: Translations['forms']['labels'];
  options: Translations['forms']['options'];
  placeholders: Translations['forms']['placeholders'];
  /** Of Hong Kong, under their regions. */
  districts: readonly DistrictOption[];
  initialValues: DetailsValues;
  onAddressSelect: (place: Place, since: FormValues) => void;
}

export interface HeldDetails {
  identityInformation?: IdentityInformation;
  residentialInformation?: ResidentialInformation;
  firstAndLastName?: Pick<UserDetails, 'firstName' | 'lastName'>;
  completedSteps?: { identityInformation?: boolean };
}

export interface RuleSources {
  errors: Translations['errors'];
  /** The region's, in English. */
  countryName: string;
}

export interface PayloadContext {
  countryName: string;
  isMyInfoData?: boolean;
}

/** What a form shows, and what it does by itself while it is filled in. */
export interface FormBehaviour {
  getFields: (sources: FieldSources) => DetailsField[];
  /** The values that a place from the address search fills in. */
  getAddressValues?: (place: Place) => DetailsValues;
  /** The values that follow from a change. */
  getConsequences?: (change: ValueChange) => DetailsValues | undefined;
}

/** All that differs between the regions' forms. */
export interface PersonalDetailsDefinition extends FormBehaviour {
  getValidations: (sources: RuleSources) => AnyObjectSchema;
  getInitialValues: (held: HeldDetails) => DetailsValues;
  getPayloadValues: (
    values: DetailsValues,
    context: PayloadContext,
  ) => { userDetails: UserDetails };
  /** What it asks for, and a name or an address may do without. */
  optional?: readonly OptionalPart[];
}

type Functions = Record<
  'getFields' | 'getValidations' | 'getPayloadValues' | 'getInitialValues',
  unknown
>;

/** Each function of the definitions by region, for pages that use a form's rules without the form. */
export function tablesOf<Definitions extends Partial<Record<Country, Functions>>>(
  definitions: Definitions,
) {
  const tableOf = <Name extends keyof Functions>(name: Name) =>
    Object.fromEntries(
      Object.entries(definitions).map(([region, definition]) => [region, definition[name]]),
    ) as {
      [Region in keyof Definitions]: Definitions[Region] extends Functions
        ? Definitions[Region][Name]
        : never;
    };
  return {
    FIELDS: tableOf('getFields'),
    VALIDATIONS: tableOf('getValidations'),
    PAYLOAD: tableOf('getPayloadValues'),
    INITIAL_VALUES: tableOf('getInitialValues'),
  };
}
