import type { UserDetails } from '@/store/user/records';

/** Empty where the account has none. */
export const getLegalName = ({ firstName, middleName, lastName, name = '' }: UserDetails = {}) =>
  [firstName, middleName, lastName].filter(Boolean).join(' ') || name;

const wordsOf = (name: string) =>
  name
    .toLowerCase()
    .replaceAll('’', "'")
    .split(/[\s,.-]+/)
    .filter(Boolean)
    .sort()
    .join(' ');

/** Identity cards put the family name first, in capitals and with a comma: order, case and such marks don't count. */
export const isSignedAs = (legalName: string, typed: string) =>
  wordsOf(typed) !== '' && (legalName === '' || wordsOf(typed) === wordsOf(legalName));
