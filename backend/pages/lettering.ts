import { readFileSync } from 'node:fs';

// A picture can't use the fonts of the app that shows it, and phones ignore a font that is embedded in
// one. So words are drawn as outlines, taken from the app's own TrueType files.

const files = {
  serif: '@expo-google-fonts/pt-serif/400Regular/PTSerif_400Regular.ttf',
  sans: '@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf',
};
type Face = keyof typeof files;

export interface Lettering {
  face: Face;
  size: number;
  color: string;
}

interface Point {
  x: number;
  y: number;
  /** Else the curve only bends towards it. */
  isOnCurve: boolean;
}

/** Bits of a point's flag. */
const [ON_CURVE, X_IS_BYTE, Y_IS_BYTE, REPEATS, X_SIGN, Y_SIGN] = [1, 2, 4, 8, 16, 32];

/** Bits of the flag of a glyph's piece. */
const [SHIFT_IS_WORDS, HAS_MORE, IS_SCALED] = [1, 32, 8 | 64 | 128];

type Contours = Point[][] | undefined;

/** A glyph that is put together from others, as a colon is. Nothing where a piece is more than shifted. */
function readPieces(pieces: Buffer, contoursOf: (index: number) => Contours): Contours {
  const flag = pieces.readUInt16BE(0);
  if (flag & IS_SCALED) return undefined;
  const size = flag & SHIFT_IS_WORDS ? 2 : 1;
  const [x, y] = [pieces.readIntBE(4, size), pieces.readIntBE(4 + size, size)];
  const first = contoursOf(pieces.readUInt16BE(2))?.map((contour) =>
    contour.map((point) => ({ ...point, x: point.x + x, y: point.y + y })),
  );
  const others = flag & HAS_MORE ? readPieces(pieces.subarray(4 + 2 * size), contoursOf) : [];
  return first && others && [...first, ...others];
}

function readContours(glyph: Buffer, contoursOf: (index: number) => Contours): Contours {
  if (glyph.length === 0) return [];
  const count = glyph.readInt16BE(0);
  if (count < 0) return readPieces(glyph.subarray(10), contoursOf);
  let at = 10;
  const byte = () => glyph.readUInt8(at++);
  const word = () => glyph.readInt16BE((at += 2) - 2);

  const ends = Array.from({ length: count }, () => word() + 1);
  const hintLength = word();
  at += hintLength;
  const flags: number[] = [];
  while (flags.length < (ends.at(-1) ?? 0)) {
    const flag = byte();
    flags.push(...Array<number>(flag & REPEATS ? byte() + 1 : 1).fill(flag));
  }
  // Each is a step from the one before. Without a byte, the sign's bit says that there is no step.
  const coordinates = (isByte: number, sign: number) => {
    let value = 0;
    return flags.map((flag) => {
      if (flag & isByte) value += flag & sign ? byte() : -byte();
      else if (!(flag & sign)) value += word();
      return value;
    });
  };
  const xs = coordinates(X_IS_BYTE, X_SIGN);
  const ys = coordinates(Y_IS_BYTE, Y_SIGN);
  const points = flags.map((flag, index) => ({
    x: xs[index] ?? 0,
    y: ys[index] ?? 0,
    isOnCurve: Boolean(flag & ON_CURVE),
  }));
  return ends.map((end, index) => points.slice(ends[index - 1] ?? 0, end));
}

/** Halfway between two points off the curve lies one on it. */
function trace(contour: readonly Point[]): string {
  const endOf = (index: number) => {
    const [point, next] = [contour[index], contour[(index + 1) % contour.length]];
    if (!point || !next) return '';
    if (point.isOnCurve) return `${point.x} ${point.y}`;
    if (next.isOnCurve) return `${next.x} ${next.y}`;
    return `${(point.x + next.x) / 2} ${(point.y + next.y) / 2}`;
  };
  const steps = contour.map(({ x, y, isOnCurve }, index) =>
    isOnCurve ? `L${x} ${y}` : `Q${x} ${y} ${endOf(index)}`,
  );
  return `M${endOf(contour.length - 1)}${steps.join('')}Z`;
}

function readFont(face: Face) {
  const file = readFileSync(require.resolve(files[face]));
  const table = (name: string) => file.subarray(file.readUInt32BE(file.indexOf(name, 12) + 8));
  const [head, cmap, loca, glyf] = [table('head'), table('cmap'), table('loca'), table('glyf')];
  const widths = table('hmtx');
  const lastWidth = table('hhea').readUInt16BE(34) - 1;
  // Both fonts begin with a map of format 4: ranges of characters, each with a way to its glyphs.
  const map = cmap.subarray(cmap.readUInt32BE(8));
  const column = map.readUInt16BE(6);

  const indexOf = (code: number) => {
    for (let at = 0; at < column; at += 2) {
      if (map.readUInt16BE(14 + at) < code) continue;
      const first = map.readUInt16BE(16 + column + at);
      if (first > code) break;
      const pointer = 16 + 3 * column + at;
      const distance = map.readUInt16BE(pointer);
      const index = distance ? map.readUInt16BE(pointer + distance + 2 * (code - first)) : code;
      return index && (index + map.readUInt16BE(16 + 2 * column + at)) % 0x1_0000;
    }
    return 0;
  };
  const startOf = (index: number) =>
    head.readInt16BE(50) ? loca.readUInt32BE(4 * index) : 2 * loca.readUInt16BE(2 * index);
  const contoursOf = (index: number): Contours =>
    readContours(glyf.subarray(startOf(index), startOf(index + 1)), contoursOf);

  return {
    unitsPerEm: head.readUInt16BE(18),
    glyphOf(character: string) {
      const index = indexOf(character.codePointAt(0) ?? 0);
      if (index === 0) return undefined;
      return {
        width: widths.readUInt16BE(4 * Math.min(index, lastWidth)),
        contours: contoursOf(index),
      };
    },
  };
}

const fonts: Partial<Record<Face, ReturnType<typeof readFont>>> = {};
const fontOf = (face: Face) => (fonts[face] ??= readFont(face));

/** A letter as an SVG path in the font's units, which stands on the baseline and grows upwards. */
export function outlineOf(letter: string, face: Face) {
  const font = fontOf(face);
  const { width = 0, contours = [] } = font.glyphOf(letter) ?? {};
  return { unitsPerEm: font.unitsPerEm, width, path: contours.map(trace).join('') };
}

const charactersOf = (text: string) => text.match(/./gu) ?? [];

/** What the font lacks is taken to be square, as Chinese characters are. */
function widthOf(text: string, { face, size }: Lettering): number {
  const font = fontOf(face);
  const units = charactersOf(text).map((one) => font.glyphOf(one)?.width ?? font.unitsPerEm);
  return (units.reduce((sum, width) => sum + width, 0) * size) / font.unitsPerEm;
}

/** Breaks between words, and between Chinese characters, but not before punctuation. */
export function breakLines(text: string, width: number, lettering: Lettering): string[] {
  const lines: string[] = [];
  for (const word of text.match(/\s*(?:\p{sc=Han}\p{P}*|[^\s\p{sc=Han}]+)/gu) ?? []) {
    const last = lines.at(-1);
    if (last === undefined || widthOf(last + word, lettering) > width) lines.push(word.trim());
    else lines[lines.length - 1] = last + word;
  }
  return lines;
}

/** One line on the baseline `y`. What the font lacks is left to the phone's face, as in the app. */
export function drawLine(text: string, x: number, y: number, lettering: Lettering): string {
  const { face, size, color } = lettering;
  const font = fontOf(face);
  const scale = size / font.unitsPerEm;
  let next = x;
  const letters = charactersOf(text).map((character) => {
    const left = next.toFixed(2);
    next += widthOf(character, lettering);
    const contours = font.glyphOf(character)?.contours;
    return contours
      ? `<path transform="matrix(${scale} 0 0 ${-scale} ${left} ${y})" d="${contours.map(trace).join('')}"/>`
      : `<text x="${left}" y="${y}" font-family="sans-serif" font-size="${size}">&#${character.codePointAt(0)};</text>`;
  });
  return `<g fill="${color}">${letters.join('')}</g>`;
}
