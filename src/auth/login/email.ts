import { EMAIL_FORMAT } from '@/constants/patterns';

/** Password managers and keyboards like to add a blank. */
export const withoutSpaces = (email: string) => email.replace(/\s/g, '');
export const isEmail = (email: string) => EMAIL_FORMAT.test(withoutSpaces(email));
