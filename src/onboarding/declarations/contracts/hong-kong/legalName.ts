import type { UserDetails } from '@/store/user/records';

/** The full name counts: the first name may be only the preferred one of the sign-up. Empty without any. */
export const getLegalName = ({ firstName, middleName, lastName, name = '' }: UserDetails = {}) =>
  name || [firstName, middleName, lastName].filter(Boolean).join(' ');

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
