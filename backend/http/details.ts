import type { TaxEntry, UserDetails } from '@/store/user/records';

import { flag, listOf, optional, read, type Reader, record, text } from './read';

/** Each field is a text or missing, but for those that are named. */
const fieldsOf = (value: unknown, others = new Map<string, Reader<unknown>>()) => {
  const sent = record(value);
  const readers = Object.keys(sent).map((name) => [name, others.get(name) ?? optional(text)]);
  read(sent, Object.fromEntries(readers) as Record<string, Reader<unknown>>);
  return sent;
};

export const taxEntry: Reader<TaxEntry> = (value) => {
  read(value, { taxResidenceCountry: text });
  return fieldsOf(value) as unknown as TaxEntry;
};

const page = optional((value) => fieldsOf(value));
const otherFields = new Map<keyof UserDetails, Reader<unknown>>([
  ['sourceOfWealth', optional(listOf(text))],
  ['taxInformation', optional(listOf(taxEntry))],
  ['additionalTaxInformation', page],
  ['driversLicenseInformation', page],
  ['passportInformation', page],
  ['medicareInformation', page],
  ['fundSourceToAdditionalDetails', optional(record)],
  ['confirmResidentialAddress', optional(flag)],
  ['isPreviouslyEmployed', optional(flag)],
  ['everBeenBankrupt', optional(flag)],
  ['proficientInEnglish', optional(flag)],
  ['partial', optional(flag)],
]);

/** What customers tell about themselves. What a form doesn't send stays missing. */
export const details: Reader<UserDetails> = (value) => fieldsOf(value, otherFields);
