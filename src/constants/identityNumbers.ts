// The last sign of an identity card's number follows from the others, so that a slip shows.

const WEIGHTS = [2, 7, 6, 5, 4, 3, 2];
const LETTERS: Partial<Record<string, string>> = {
  S: 'JZIHGFEDCBA',
  T: 'GFEDCBAJZIH',
  F: 'XWUTRQPNMLK',
  G: 'RQPNMLKXWUT',
  M: 'NPQRTUWXKLJ',
};

/** Weighs the digits with those numbers, in their order. */
const weigh = (digits: readonly number[], weights: readonly number[]) =>
  weights.reduce((sum, weight, index) => sum + weight * (digits[index] ?? 0), 0);

const singaporean = (_: string, kind: string, digits: string) =>
  kind + digits + LETTERS[kind]?.charAt(weigh(Array.from(digits, Number), WEIGHTS) % 11);

/** Letters count from ten, and a missing first one as a blank behind them. */
function ofHongKong(_: string, letters: string, digits: string): string {
  const signs = Array.from(letters, (letter) => Number.parseInt(letter, 36));
  const all = [...(signs.length < 2 ? [36] : []), ...signs, ...Array.from(digits, Number)];
  const rest = (11 - (weigh(all, [9, 8, 7, 6, 5, 4, 3, 2]) % 11)) % 11;
  return `${letters}${digits}(${rest === 10 ? 'A' : rest})`;
}

/** The number of a Singapore or Hong Kong card or pass, with the last sign that it must have. Others stay as they are. */
export const withCheckSign = (number: string) =>
  number
    .replace(/^([STFGM])(\d{7})[A-Z]$/, singaporean)
    .replace(/^([A-Z]{1,2})(\d{6})\([\dA]\)$/, ofHongKong);
