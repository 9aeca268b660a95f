/**
 * Writes a small PDF by hand: numbered objects, a table of where each begins, and a trailer that
 * leads to the table. Positions are taken from the string's length, so every character has to be
 * ASCII and fill one byte.
 */
const pages = [1, 2, 3];
const lines = [
  'This document belongs to a demonstration.',
  'Nothing in it is an offer, and nobody is bound by it.',
];

/** A PDF of three pages with the given title. */
export function writeDocument(title: string): string {
  // Parentheses and backslashes have a meaning in a PDF string: 'Fees (new)' becomes 'Fees new'.
  const safe = title.replace(/[^\x20-\x7E]|[()\\]/g, '');
  // An object's number is its place in this list, from 1. After the first three, each page is
  // followed by its content: page 2 is object 6 and its content 7.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((page) => `${2 + page * 2} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...pages.flatMap((page) => {
      const texts = [
        `/F 22 Tf 60 770 Td (${safe}) Tj`,
        ...lines.map((line, index) => `/F 18 Tf 0 ${index === 0 ? -44 : -26} Td (${line}) Tj`),
        `0 -640 Td (Page ${page} of ${pages.length}) Tj`,
      ];
      const content = `BT ${texts.join(' ')} ET`;
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${3 + page * 2} 0 R /Resources << /Font << /F 3 0 R >> >> >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];

  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    // Taken before the object is appended, so it marks the object's first byte.
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // The format wants entries of exactly 20 bytes, hence the padding and the space before the
    // line break.
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  // The table isn't part of file yet, so the length is the place where the table begins.
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return file + table + end;
}
