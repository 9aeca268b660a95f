/** True for nothing, and for a text, list or record with nothing in it; 0 and false are something. */
export const isEmpty = (value: unknown): boolean =>
  value === null ||
  value === undefined ||
  ((typeof value === 'object' || typeof value === 'string') && Object.keys(value).length === 0);

/** Runs the operation once the calls have paused for so many milliseconds, with the last call's arguments. */
export function debounce<Args extends unknown[]>(run: (...args: Args) => void, ms: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), ms);
  };
}

interface Joined {
  list: readonly string[];
  separator: string;
  lastSeparator: string;
}

/** "A, B or C". */
export function joinStrings({ list, separator, lastSeparator }: Joined): string {
  const last = list.at(-1) ?? '';
  return list.length < 2 ? last : list.slice(0, -1).join(separator) + lastSeparator + last;
}

/** The text before another one. A full-width mark at its end brings a blank of its own. */
export const withBlank = (text: string) => (/[，。：！？]$/.test(text) ? text : `${text} `);

/** One after the other, without those that are missing. */
export const joinSentences = (sentences: readonly (string | 0 | false | null | undefined)[]) =>
  sentences.reduce<string>(
    (text, next) => (text && next ? withBlank(text) : text) + (next || ''),
    '',
  );

export const ellipsizeString = (text: string, length: number) =>
  text.length > length ? `${text.slice(0, length)}…` : text;

/** The one label of an analytics event that has nothing else to say. */
export const getUnifiedLabel = (desc: string) => [{ name: 'Label7', desc }];
