import { MORE_THAN_NINE_DP, MORE_THAN_ONE_ZERO_PREFIX, NUMERIC_REGEX } from '@/constants/patterns';

/** Whether a number field takes a text while someone types. */
export function acceptsNumber(text: string, maxIntegerValue?: number): boolean {
  if (text === '.') return true;
  if (!NUMERIC_REGEX.test(text)) return false;
  if (MORE_THAN_ONE_ZERO_PREFIX.test(text) || MORE_THAN_NINE_DP.test(text)) return false;
  return !maxIntegerValue || text === '' || Number(text) <= maxIntegerValue;
}
