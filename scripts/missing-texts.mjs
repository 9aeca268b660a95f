// Counts by file which texts of the Chinese table are still English: `node --import tsx scripts/missing-texts.mjs`.
// With the name of a file it lists them: `node --import tsx scripts/missing-texts.mjs home`.
import { readdirSync } from 'node:fs';

import { textsOf } from '../src/localisation/tables/textsOf.ts';

const tables = new URL('../src/localisation/tables/', import.meta.url);

/** English on purpose. */
const keptEnglish = [
  /^funds_in_transit\./,
  /^portfolioSection\.loading_data_error_/,
  /^confirm_portfolio_screen\.(lock_in_steps_card|advisory_section|pre_overview_container\.rate_and_term_caption)/,
  /screen_?name$/i,
];

/** @param {string} table @param {string} name */
const read = async (table, name) => {
  const [texts] = Object.values(await import(new URL(`${table}/${name}`, tables).href));
  return textsOf(texts);
};

const [asked] = process.argv.slice(2);
const translated = readdirSync(new URL('zh-hk', tables));
for (const name of readdirSync(new URL('en-sg', tables))) {
  const owner = name.replace('.ts', '');
  if (owner === 'index' || (asked && asked !== owner)) continue;
  const chinese = new Set(
    translated.includes(name) ? (await read('zh-hk', name)).map(([path]) => path) : [],
  );
  const missing = (await read('en-sg', name)).filter(
    ([path, text]) =>
      !chinese.has(path) && !keptEnglish.some((kept) => kept.test(path)) && /[a-z]{2}/.test(text),
  );
  console.log(`${owner}: ${missing.length}`);
  if (asked) for (const [path, text] of missing) console.log(`  ${path}: ${text}`);
}
