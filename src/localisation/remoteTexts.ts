import { TRANSLATION_REGEXP } from '@/constants/markup';

import type { Translations } from './strings';
import { isGroup } from './tables/texts';

/** Texts sent over the air: by group and key. */
export type RemoteTexts = Readonly<Record<string, Readonly<Record<string, string>>>>;

const markup = (text: string) => [
  ...(text.match(TRANSLATION_REGEXP) ?? []),
  ...(text.match(/<[^<>]+>/g) ?? []),
];

/** A placeholder or tag that the screen doesn't know would take it down. */
const fits = (text: unknown, old: unknown) =>
  typeof text === 'string' &&
  typeof old === 'string' &&
  markup(text).every((found) => old.includes(found));

/** Lays newer texts over the table. They replace texts, and add none; what has another form is left out. */
export function withRemoteTexts(table: Translations, remote: RemoteTexts): Translations {
  const groups = Object.entries(remote).flatMap(([name, texts]) => {
    const old: unknown = Object.hasOwn(table, name) ? table[name as keyof Translations] : undefined;
    if (!isGroup(old) || !isGroup(texts)) return [];
    const fitting = Object.entries(texts).filter(([key, text]) => fits(text, old[key]));
    return fitting.length > 0 ? [[name, { ...old, ...Object.fromEntries(fitting) }]] : [];
  });
  return groups.length > 0 ? { ...table, ...Object.fromEntries(groups) } : table;
}
