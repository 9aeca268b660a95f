import { signsOf, withCheckSign, withoutSeparators } from '@/constants/identityNumbers';

// A Hong Kong identity number is one text, with its check character in brackets: "A123456(7)".

/** The number without its check character. */
export const getTrimValue = (value: string) => value.replace(/\s*\([^()]*\)\s*/g, '');

export const getCheckCharacter = (value: string) => /\(([^()]*)\)\s*$/.exec(value)?.[1] ?? '';

/** As many characters as the first box holds. */
const MOST_CHARACTERS = 10;

/** A whole number without its brackets. */
const WHOLE_NUMBER = /^([A-Z]{1,2}\d{6})([\dA])$/i;

/** Takes a whole number that was typed or pasted into the first box, too. */
export function joinNumber(number: string, check: string): string {
  const typed = withoutSeparators(number);
  if (getCheckCharacter(typed) !== '') return typed;
  const whole = typed.replace(WHOLE_NUMBER, '$1($2)');
  // While a digit takes the place of another, there may be one too many. It doesn't replace the check character.
  const isMeant = check === '' || withCheckSign(signsOf(whole)) === signsOf(whole);
  if (whole !== typed && isMeant) return whole;
  const main = typed.slice(0, MOST_CHARACTERS);
  return check.trim() === '' ? main : `${main}(${check.trim()})`;
}
