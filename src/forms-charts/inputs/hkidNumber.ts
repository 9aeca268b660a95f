// A Hong Kong identity number is one text, with its check character in brackets: "A123456(7)".

/** The number without its check character. */
export const getTrimValue = (value: string) => value.replace(/\s*\([^()]*\)\s*/g, '');

export const getCheckCharacter = (value: string) => /\(([^()]*)\)\s*$/.exec(value)?.[1] ?? '';

/** Takes a whole number that was pasted into the first box, too. */
export function joinNumber(number: string, check: string): string {
  const typed = number.trim();
  return check.trim() === '' || getCheckCharacter(typed) !== ''
    ? typed
    : `${typed}(${check.trim()})`;
}
