type Text = string | undefined;

const lettersOf = (text: Text) => Array.from(text?.toLowerCase() ?? '');

/** How many letters both have in the same order, with or without gaps. */
function countShared(one: string[], other: string[]): number {
  let above: number[] = [];
  for (const letter of one) {
    const row: number[] = [];
    for (const [at, otherLetter] of other.entries()) {
      row[at] =
        letter === otherLetter
          ? (above[at - 1] ?? 0) + 1
          : Math.max(above[at] ?? 0, row[at - 1] ?? 0);
    }
    above = row;
  }
  return above.at(-1) ?? 0;
}

const likeness = (one: string[], other: string[]) =>
  one.length === 0 ? 0 : Math.round((200 * countShared(one, other)) / (one.length + other.length));

/** How alike two texts are, from 0 to 100, whatever their letter case. A missing text is like nothing. */
export const ratio = (one: Text, other: Text) => likeness(lettersOf(one), lettersOf(other));

/** The best ratio of the shorter text against any stretch of the longer one. */
export function partialRatio(one: Text, other: Text): number {
  const [short = [], long = []] = [lettersOf(one), lettersOf(other)].toSorted(
    (a, b) => a.length - b.length,
  );
  let best = 0;
  for (let start = 0; start + short.length <= long.length && best < 100; start += 1)
    best = Math.max(best, likeness(short, long.slice(start, start + short.length)));
  return best;
}
