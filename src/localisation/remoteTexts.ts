import { HTML_TAG, TRANSLATION_REGEXP } from '@/constants/markup';

import type { Translations } from './strings';

/** Texts sent over the air: by group and key. */
export type RemoteTexts = Readonly<Record<string, Readonly<Record<string, string>>>>;

const markup = (text: string) => [
  ...(text.match(TRANSLATION_REGEXP) ?? []),
  ...(text.match(HTML_TAG) ?? []),
];

/** A placeholder or tag that the screen doesn't know would take it down. */
const fits = (text: unknown, old: unknown) =>
  typeof text === 'string' &&
  typeof old === 'string' &&
  markup(text).every((found) => old.includes(found));

/** Lays newer texts over the table. They replace texts, and add none. */
export function withRemoteTexts(table: Translations, remote: RemoteTexts): Translations {
  const groups = Object.entries(remote).flatMap(([name, texts]) => {
    const group: unknown = Object.hasOwn(table, name)
      ? table[name as keyof Translations]
      : undefined;
    if (typeof group !== 'object' || group === null) return [];
    const old = group as Record<string, unknown>;
    const fitting = Object.entries(texts).filter(([key, text]) => fits(text, old[key]));
    return fitting.length > 0 ? [[name, { ...old, ...Object.fromEntries(fitting) }]] : [];
  });
  return groups.length > 0 ? { ...table, ...Object.fromEntries(groups) } : table;
}
