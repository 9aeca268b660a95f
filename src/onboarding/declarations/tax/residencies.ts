import { COUNTRIES, type Country } from '@/constants/countries';
import { RESIDENTIAL_STATUS } from '@/constants/onboarding';
import { COUNTRY_NAMES_BASED_ON_LANGUAGE } from '@/localisation/catalogue';
import {
  type AdditionalResidencyRecord as ResidencyFormEntry,
  additionalResidencyValue,
} from '@/onboarding/flow/store/taxResidency';
import type { UserDetails } from '@/store/user/records';

export type { ResidencyFormEntry };

/** The form holds each residency twice: in the list, which is sent, and under flat keys, which the inputs write. */
export interface TaxValues {
  usTaxResident?: boolean;
  showUsResidencePopup?: boolean;
  /** The first residency comes from the customer's identity data. */
  showAutoFillLabel?: boolean;
  additionalResidency: readonly ResidencyFormEntry[];
  /** Australia's tax file number. */
  tfn?: string;
  [flatKey: string]: unknown;
}

/** All that the rules depend on besides the answers. */
export interface TaxSetting {
  region: Country;
  userDetails?: UserDetails;
  /** The personal details came from the government. */
  isMyInfo: boolean;
  /** The US question is left to the page of declarations. */
  isUnified: boolean;
  /** An open account corrects its tax information. */
  isRemediationPopup: boolean;
  /** The countries of `TIN_MANDATORY_COUNTRY` are accepted only with a number. */
  insistsOnTin: boolean;
}

export const COUNTRY_NAMES = COUNTRY_NAMES_BASED_ON_LANGUAGE.en;

export const flatKey = (index: number, member: keyof ResidencyFormEntry) =>
  `additionalResidency.${index}.${member}`;

function parseFlatKey(name: string) {
  const [list, index, member] = name.split('.');
  if (list !== 'additionalResidency' || !member) return undefined;
  return { index: Number(index), member: member as keyof ResidencyFormEntry };
}

/** A residency that was added and never given a country counts nowhere. */
export const chosenResidencies = ({ additionalResidency }: TaxValues) =>
  additionalResidency.filter(({ country }) => country);

/** Australia is told by the tax file number, unless it stands in the list: there it can go without one. */
export const asksForTfn = (values: TaxValues, { region }: TaxSetting) =>
  region === COUNTRIES.AU &&
  !values.additionalResidency.some(({ country }) => country === COUNTRY_NAMES.au);

/** The list with its flat keys. Those behind its end are emptied, for the one that was removed. */
export const withResidencies = (list: readonly ResidencyFormEntry[], region: Country): TaxValues =>
  [...list, {}].reduce<TaxValues>(
    (values, entry, index) => ({ ...values, ...additionalResidencyValue[region](index, entry) }),
    { additionalResidency: list },
  );

export const replaceAt = (values: TaxValues, index: number, entry: ResidencyFormEntry) =>
  values.additionalResidency.map((held, place) => (place === index ? entry : held));

/** Numbers that are there already show their errors at once; an empty field waits until it was left. */
export const touchedTins = (list: readonly ResidencyFormEntry[]) =>
  Object.fromEntries(
    [...list, {}].map(({ tin }: ResidencyFormEntry, index) => [
      flatKey(index, 'tin'),
      Boolean(tin),
    ]),
  );

function isOwnCountry(country: string | undefined, setting: TaxSetting) {
  const { region, isMyInfo, isRemediationPopup, userDetails } = setting;
  if (country !== COUNTRY_NAMES[region]) return false;
  if (region === COUNTRIES.SG) return isMyInfo && !isRemediationPopup;
  return (
    region === COUNTRIES.HK &&
    userDetails?.residentialStatus === RESIDENTIAL_STATUS.PERMANENT_RESIDENT
  );
}

/** In the customer's own country the identity number is the tax number. Answers that stand are kept. */
export const withOwnIdentity = (
  entry: ResidencyFormEntry,
  setting: TaxSetting,
): ResidencyFormEntry =>
  isOwnCountry(entry.country, setting) && entry.tinAvailablity !== false
    ? {
        ...entry,
        tin: entry.tin || setting.userDetails?.identityNumber,
        tinAvailablity: entry.tinAvailablity ?? true,
      }
    : entry;

/** Another country starts its residency afresh, but in Australia's form. */
export function changeCountry(
  values: TaxValues,
  index: number,
  country: string,
  setting: TaxSetting,
): TaxValues {
  const kept = setting.region === COUNTRIES.AU ? values.additionalResidency[index] : undefined;
  const entry = withOwnIdentity({ ...kept, country }, setting);
  return {
    ...withResidencies(replaceAt(values, index, entry), setting.region),
    ...(index === 0 && { showAutoFillLabel: false }),
  };
}

export function removeResidency(values: TaxValues, index: number, region: Country): TaxValues {
  const list = values.additionalResidency.filter((_, place) => place !== index);
  return { ...withResidencies(list, region), ...(index === 0 && { showAutoFillLabel: false }) };
}

/** The residency after an input wrote one of its flat keys; nothing where the list has the value already. */
export function answerResidency(values: TaxValues, name: string, setting: TaxSetting) {
  const place = parseFlatKey(name);
  const held = place && values.additionalResidency[place.index];
  if (!held || held[place.member] === values[name]) return undefined;
  const entry: ResidencyFormEntry = {
    ...held,
    // They explained the reason before.
    ...(place.member === 'reason' && {
      tinUnavailabilityReason: undefined,
      tinUnavailabilityOtherReason: undefined,
    }),
    // A number that is taken back would travel on, unseen, and be refused again.
    ...(place.member === 'tinAvailablity' && !values[name] && { tin: undefined }),
    [place.member]: values[name],
  };
  return { ...place, entry: values[name] === true ? withOwnIdentity(entry, setting) : entry };
}
