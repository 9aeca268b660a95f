// Lists the texts that Hong Kong still reads in English when the app is set to Chinese, by file.
// `npm run missing-texts` counts them; with a file's name, as in `npm run missing-texts home`, it shows them.
