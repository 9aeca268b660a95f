const texts = (lines: readonly string[], from: number, size: number, color: string, face: string) =>
  lines
    .map(
      (line, index) =>
        `<text x="28" y="${from + index * size * 1.25}" font-family="${face}" font-size="${size}" fill="${color}">${line}</text>`,
    )
    .join('');

/** Breaks a text where it would leave the picture. */
function wrap(text: string, length: number): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const last = lines.at(-1);
    if (last === undefined || `${last} ${word}`.length > length) lines.push(word);
    else lines[lines.length - 1] = `${last} ${word}`;
  }
  return lines;
}

const escape = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** An advertisement before a landscape: a strip, or a card that stands upright. */
export function drawBanner(title: string, text: string, isCard: boolean): string {
  const [width, height] = isCard ? [276, 352] : [646, 200];
  const titles = wrap(escape(title), isCard ? 14 : 26);
  const size = 30;
  const end = 58 + titles.length * size * 1.25;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<path d="M0 0h${width}v${height}H0z" fill="#112D63"/>
<circle cx="${width - 72}" cy="${height - 96}" r="40" fill="#EBCF9C"/>
<path d="M0 ${height - 40}q${width / 4}-40 ${width / 2}-8t${width / 2}-16v64H0z" fill="#2352D1"/>
<path d="M0 ${height - 16}q${width / 3}-28 ${width / 1.6}-4t${width / 2}-4v24H0z" fill="#183E8C"/>
${texts(titles, 58, size, '#FFFFFF', 'serif')}
${texts(wrap(escape(text), isCard ? 22 : 40), end, 20, '#D5DEEB', 'sans-serif')}
</svg>`;
}
