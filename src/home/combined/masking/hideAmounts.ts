import { CURRENCIES } from '@/constants/countries';

import { PNL_MASK_COUNT } from './constants';

const amounts = new RegExp(
  `(\\$|${Object.values(CURRENCIES).join('|')})\\s?\\d+(?:[.,]\\d+)*`,
  'g',
);

/** For sentences from the server, which name amounts among other numbers. */
export const hideAmounts = (sentence: string) =>
  sentence.replace(amounts, `$1 ${'*'.repeat(PNL_MASK_COUNT)}`);
