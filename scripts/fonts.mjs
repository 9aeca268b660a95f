// Puts the fonts that browsers load into public/fonts: small ones, with the letters of European languages.
// Phones have the whole fonts in the app. Runs after each `npm install`.
import { copyFileSync, mkdirSync, writeFileSync } from 'node:fs';

const folder = new URL('../public/fonts/', import.meta.url);
mkdirSync(folder, { recursive: true });
writeFileSync(new URL('.gitignore', folder), '*\n');

const FILES = {
  // One file for all weights
  'montserrat.woff2': '@fontsource-variable/montserrat/files/montserrat-latin-wght-normal.woff2',
  'pt-serif.woff2': '@fontsource/pt-serif/files/pt-serif-latin-400-normal.woff2',
  'pt-serif-bold.woff2': '@fontsource/pt-serif/files/pt-serif-latin-700-normal.woff2',
  'pt-serif-italic.woff2': '@fontsource/pt-serif/files/pt-serif-latin-400-italic.woff2',
};
for (const [name, source] of Object.entries(FILES))
  copyFileSync(new URL(import.meta.resolve(source)), new URL(name, folder));
