import { toPostalCode } from '@/constants/postalCodes';
import {
  COMMON_FULL_DATE_FORMAT,
  DATE_FORMAT_BACKEND,
  DATE_FORMAT_INPUT,
} from '@/localisation/dates';
import type { DetailsValues } from '@/onboarding/flow/personal-details/definition';
import type { UserDetails } from '@/store/user/records';
import dayjs from '@/utils/dayjs';

type TextName = {
  [Name in keyof DetailsValues]-?: DetailsValues[Name] extends string | undefined ? Name : never;
}[keyof DetailsValues];

const parse = (typed?: string) => dayjs.utc(typed ?? '', DATE_FORMAT_INPUT, true);

/** A day that isn't in the typed form came from the record, and goes back as it came. */
export function toSentDate(typed = '') {
  const day = parse(typed);
  return day.isValid() ? day.format(DATE_FORMAT_BACKEND) : typed;
}

/** The month is an English word in every language. */
export function splitBirthday(typed?: string): Pick<UserDetails, 'date' | 'month' | 'year'> {
  const day = parse(typed);
  if (!day.isValid()) return {};
  const [date, month, year] = day.format(COMMON_FULL_DATE_FORMAT).split(' ');
  return { date, month, year };
}

const NAME = ['name', 'firstName', 'lastName'] as const;
const ADDRESS = ['country', 'streetNo', 'street', 'suburb', 'city', 'state', 'zip'] as const;
/** What may be left blank, each with what it belongs to. */
const WHOLES = { aliasName: NAME, middleName: NAME, unit: ADDRESS, city: ADDRESS, zip: ADDRESS };
export type OptionalPart = keyof typeof WHOLES;

/**
 * What is blank beside a new name or address is sent as empty: another device may have saved it with the former one.
 * Beside the same one it isn't sent, and stays.
 */
export function withBlanks(
  values: DetailsValues,
  known: DetailsValues,
  parts: readonly OptionalPart[] = [],
): DetailsValues {
  const isNew = (part: OptionalPart) =>
    WHOLES[part].some((name) => (values[name] ?? '') !== (known[name] ?? ''));
  const blank = parts.filter((part) => !values[part] && isNew(part));
  return { ...values, ...Object.fromEntries(blank.map((part) => [part, ''])) };
}

/** What is missing stays missing. */
const rewritten = (values: DetailsValues, names: TextName[], rewrite: (text: string) => string) =>
  Object.fromEntries(
    names.flatMap((name) => {
      const text = values[name];
      return text ? [[name, rewrite(text)]] : [];
    }),
  ) as Partial<Record<Exclude<TextName, 'gender'>, string>>;

export const trimmed = (values: DetailsValues, ...names: TextName[]) =>
  rewritten(values, names, (text) => text.trim());

export const postalCodeOf = (values: DetailsValues) =>
  rewritten(values, ['zip'], (zip) => toPostalCode(values.country, zip));

/** Also a date that the status doesn't ask for: the record can't give a typed one back. */
export const expiryDates = (values: DetailsValues) =>
  rewritten(values, ['passExpiryDate', 'passportExpiryDate'], toSentDate);

export const genderOf = ({ gender }: DetailsValues) =>
  gender?.toUpperCase() as UserDetails['gender'];

/** A person as the records of Singapore and Hong Kong hold them. */
export const toPerson = ({ dateOfBirth, ...values }: DetailsValues): UserDetails => ({
  ...values,
  ...trimmed(values, 'name', 'identityNumber'),
  ...splitBirthday(dateOfBirth),
  ...expiryDates(values),
  gender: genderOf(values),
  uinfin: values.identityNumber?.trim(),
});
