// Apart from the other patterns, which the start doesn't need. With the flag g: for `replace` and `matchAll`, never for
// `test`.

export const HTML_TAG = /<\/?[A-Za-z][^<>]*>/g;

/** A placeholder in texts and paths. */
export const TRANSLATION_REGEXP = /{{\s*(\w+)\s*}}/g;
