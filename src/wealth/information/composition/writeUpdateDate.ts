import { getDate } from '@/localisation/dates';

/** The day of a type's figures. Older records bring a text to show as it is. */
export const writeUpdateDate = (date: string) => (/^\d{4}-/.test(date) ? getDate(date) : date);
