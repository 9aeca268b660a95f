/** The references that editors use; any other sign can be sent as itself or by its number. */
const signs: Partial<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00A0',
  shy: '\u00AD',
  hellip: '…',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  laquo: '«',
  raquo: '»',
  bull: '•',
  middot: '·',
  deg: '°',
  plusmn: '±',
  times: '×',
  divide: '÷',
  frac12: '½',
  cent: '¢',
  pound: '£',
  yen: '¥',
  euro: '€',
  copy: '©',
  reg: '®',
  trade: '™',
  rarr: '→',
  eacute: 'é',
  egrave: 'è',
  uuml: 'ü',
};

function signOf(code: number) {
  const isSign = code > 0 && code <= 0x10_ff_ff && !(code >= 0xd8_00 && code <= 0xdf_ff);
  return isSign ? String.fromCodePoint(code) : '\uFFFD';
}

/** Puts the signs themselves in place of their HTML references: "Q&amp;A" → "Q&A". */
export const decodeHtml = (text = '') =>
  text.replace(/&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi, (all, decimal, hexadecimal, name) => {
    if (decimal) return signOf(Number(decimal));
    if (hexadecimal) return signOf(Number.parseInt(String(hexadecimal), 16));
    return signs[String(name)] ?? String(all);
  });
