import type { ExchangeEnum } from '@/constants/trade';
import { baskets } from '@backend/fixtures/baskets';

import { allCollections } from './collections';
import { allSecurities, type Security } from './securities';

const wordsOf = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .match(/[\p{L}\p{N}]+/gu) ?? [];

/** They say what is looked for, not which: "Tesla stock", "AI theme". */
const KINDS = /^(?:stock|share|price|theme|basket)s?$/;

interface Entry {
  security: Security;
  ticker: string;
  /** Each name, its own and those that people know it by, in words. */
  names: string[][];
  /** Of its names, and of all that it belongs to: its sector, themes and baskets. */
  words: string[];
}

const entries = allSecurities.map((security): Entry => {
  const { id, ticker, country, name, fullName = '', knownAs = '', sector } = security;
  const names = [name, fullName, ...knownAs.split(', ')].map(wordsOf);
  const collections = allCollections
    .filter(({ securities }) => securities.some((one) => one.id === id))
    .flatMap((one) => [one.name, one.knownAs ?? '']);
  const mixes = Object.values(baskets)
    .filter(({ exchange, composition }) => exchange === country && ticker in composition)
    .map((one) => one.name);
  return {
    security,
    ticker: wordsOf(ticker).join(''),
    names,
    words: [...names.flat(), ...[ticker, sector, ...collections, ...mixes].flatMap(wordsOf)],
  };
});

/** A letter alone is a word of its own, as in "Berkshire B", and many look for one thing by its plural. */
const isMeant = (part: string, word: string) =>
  part.length === 1 ? word === part : word.startsWith(part.replace(/^(...+)s$/, '$1'));

/**
 * From the best kind of hit to the weakest. `text` is the query in one piece: "JP Morgan" and "Coca-Cola" are written
 * in many ways, so neither signs nor blanks count.
 */
const hits: ((text: string, entry: Entry, parts: string[]) => boolean)[] = [
  (text, { ticker }) => ticker === text,
  (text, { ticker }) => ticker.startsWith(text),
  (text, { names }) => names.some((name) => name.join('').startsWith(text)),
  (text, { names }) =>
    names.some((name) => name.some((_, from) => name.slice(from).join('').startsWith(text))),
  (_, { words }, parts) => parts.every((part) => words.some((word) => isMeant(part, word))),
  (text, { ticker, names }) => [ticker, ...names.flat()].some((word) => word.includes(text)),
];

export function searchSecurities(typed: string, exchanges: readonly ExchangeEnum[]): Security[] {
  const words = wordsOf(typed);
  const telling = words.filter((word) => !KINDS.test(word));
  const parts = telling.length > 0 ? telling : words;
  if (parts.length === 0) return [];
  return entries
    .filter(({ security }) => exchanges.includes(security.country))
    .map((entry) => ({
      security: entry.security,
      rank: hits.findIndex((isHit) => isHit(parts.join(''), entry, parts)),
    }))
    .filter(({ rank }) => rank >= 0)
    .toSorted((one, other) => one.rank - other.rank)
    .map(({ security }) => security);
}
