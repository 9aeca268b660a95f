import { HTML_TAG, TRANSLATION_REGEXP } from '@/constants/patterns';

import { TRANSLATIONS as australia } from './en-au/index';
import { TRANSLATIONS as hongKong } from './en-hk/index';
import { TRANSLATIONS as singapore } from './en-sg/index';
import { TRANSLATIONS as chinese } from './zh-hk/index';

/** Every text with its path: the types see missing keys, but not what stands inside a text. */
const textsOf = (value: unknown, path = ''): [string, string][] =>
  typeof value === 'object' && value !== null
    ? Object.entries(value).flatMap(([key, inner]) => textsOf(inner, `${path}.${key}`))
    : [[path, String(value)]];

const markupOf = (table: object) =>
  Object.fromEntries(
    textsOf(table).map(([path, text]) => {
      const found = [...(text.match(TRANSLATION_REGEXP) ?? []), ...(text.match(HTML_TAG) ?? [])];
      return [path, [...new Set(found)].sort()];
    }),
  );

test.each([
  ['English for Australia', australia],
  ['English for Hong Kong', hongKong],
  ['Chinese for Hong Kong', chinese],
])('%s has the same keys, placeholders and tags as Singapore', (_, table) => {
  expect(markupOf(table)).toEqual(markupOf(singapore));
});
