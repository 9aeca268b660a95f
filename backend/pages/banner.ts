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

/** Width and height, how many letters a line of the title and one of the text take, and where they begin. */
const shapes = {
  strip: [646, 200, 26, 40, 58],
  /** Stands upright. */
  card: [276, 352, 14, 22, 58],
  tile: [400, 240, 22, 32, 58],
  /** Fills a phone. */
  page: [390, 844, 20, 32, 180],
} as const;
export type BannerShape = keyof typeof shapes;

/** An advertisement before a landscape. */
export function drawBanner(title: string, text: string, shape: BannerShape): string {
  const [width, height, titleLength, textLength, top] = shapes[shape];
  const titles = wrap(escape(title), titleLength);
  const size = 30;
  const end = top + titles.length * size * 1.25;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<path d="M0 0h${width}v${height}H0z" fill="#112D63"/>
<circle cx="${width - 72}" cy="${height - 96}" r="40" fill="#EBCF9C"/>
<path d="M0 ${height - 40}q${width / 4}-40 ${width / 2}-8t${width / 2}-16v64H0z" fill="#2352D1"/>
<path d="M0 ${height - 16}q${width / 3}-28 ${width / 1.6}-4t${width / 2}-4v24H0z" fill="#183E8C"/>
${texts(titles, top, size, '#FFFFFF', 'serif')}
${texts(wrap(escape(text), textLength), end, 20, '#D5DEEB', 'sans-serif')}
</svg>`;
}
