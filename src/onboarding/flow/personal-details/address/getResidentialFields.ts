/*
 * Maps an address to label and value pairs in a fixed order, from country down to unit. A missing
 * address still gives all the rows, with undefined values.
 */
import type { Translations } from '@/localisation/strings';
import type { UserDetails } from '@/store/user/records';

/**
 * Each pair is a label key and a field name. `as const` keeps them as literal types, from which
 * the accepted `userDetails` fields are derived.
 */
const ROWS = [
  ['country_text', 'country'],
  ['zip_text', 'zip'],
  ['state_text', 'state'],
  ['suburb_text', 'suburb'],
  ['street_name_text', 'street'],
  ['street_number_text', 'streetNo'],
  ['unit_number_text', 'unit'],
] as const;

/** An Australian address as rows to read. */
export const getResidentialFields = ({
  labels,
  userDetails,
}: {
  labels: Translations['forms']['labels'];
  userDetails?: Pick<UserDetails, (typeof ROWS)[number][1]>;
}) =>
  ROWS.map(([text, name]) => ({
    label: labels.residential_information_screen[text],
    value: userDetails?.[name],
    visible: true,
  }));
