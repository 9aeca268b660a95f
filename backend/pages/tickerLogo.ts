import { crc32, deflateSync } from 'node:zlib';

import { random } from '@backend/world/core/random';

import { outlineOf } from './lettering';

const grounds = [0x1d3557, 0x8c3b2a, 0x5b4bc4, 0x1f6f68, 0x80591f, 0x2352d1, 0x42344c];

/** In pixels. */
const [SIDE, LETTER] = [96, 46];

/** Places on the curves of an outline, and rows within a row of pixels, at which it is looked at. */
const FINENESS = 4;

/** The share of each pixel that the letter covers. */
function fillLetter(letter: string): Float64Array {
  const { unitsPerEm, width, path } = outlineOf(letter, 'sans');
  const scale = LETTER / unitsPerEm;
  const left = (SIDE - width * scale) / 2;
  const baseline = (SIDE + 0.7 * LETTER) / 2;

  const edges: [x: number, y: number, endX: number, endY: number][] = [];
  let [x, y] = [0, 0];
  const draw = (command: string, toX: number, toY: number) => {
    if (command !== 'M') edges.push([x, y, toX, toY]);
    [x, y] = [toX, toY];
  };
  for (const [, command = '', numbers = ''] of path.matchAll(/([MLQ])([^MLQZ]+)/g)) {
    const places = numbers.split(' ').map(Number);
    const [bendX = 0, bendY = 0] = places;
    const [endX = 0, endY = 0] = places.slice(-2);
    const [startX, startY] = [x, y];
    const steps = command === 'Q' ? FINENESS : 1;
    for (let step = 1; step <= steps; step += 1) {
      const t = step / steps;
      const along = (start: number, bend: number, end: number) =>
        (1 - t) ** 2 * start + 2 * t * (1 - t) * bend + t ** 2 * end;
      draw(command, along(startX, bendX, endX), along(startY, bendY, endY));
    }
  }

  const covered = new Float64Array(SIDE * SIDE);
  for (let row = 0.5; row < SIDE * FINENESS; row += 1) {
    const height = (baseline - row / FINENESS) / scale;
    const crossings = edges
      .filter(([, from, , to]) => from <= height !== to <= height)
      .map(([fromX, from, toX, to]) => ({
        place: left + (fromX + ((height - from) / (to - from)) * (toX - fromX)) * scale,
        turn: Math.sign(to - from),
      }))
      .sort((a, b) => a.place - b.place);
    const start = Math.floor(row / FINENESS) * SIDE;
    let [depth, from] = [0, 0];
    for (const { place, turn } of crossings) {
      // Parts of a letter may overlap.
      if (depth !== 0)
        for (let pixel = Math.floor(from); pixel < place; pixel += 1) {
          const share = Math.min(place, pixel + 1) - Math.max(from, pixel);
          covered[start + pixel] = (covered[start + pixel] ?? 0) + share / FINENESS;
        }
      depth += turn;
      from = place;
    }
  }
  return covered;
}

function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(data.length);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}

/** Steps between the ground and white. */
const SHADES = 16;

/**
 * Companies' own logos belong to them: each security gets its first letter on a colour of its own. It is a bitmap, since
 * lists are full of logos, and browsers take much longer over a drawing.
 */
export function drawTickerLogo(ticker: string): Uint8Array<ArrayBuffer> {
  const ground = grounds[Math.floor(random(1, ticker, 'logo') * grounds.length)] ?? 0;
  const shades = Array.from({ length: SHADES + 1 }, (_, shade) =>
    [16, 8, 0].map((bits) => {
      const part = (ground >> bits) & 255;
      return part + ((255 - part) * shade) / SHADES;
    }),
  );
  const header = Buffer.alloc(13);
  header.writeUInt32BE(SIDE);
  header.writeUInt32BE(SIDE, 4);
  // Eight bits a pixel, which number a colour of the palette.
  header.set([8, 3], 8);
  // Each row begins with a byte that says how it is packed: not at all.
  const rows = Buffer.alloc(SIDE * (SIDE + 1));
  for (const [pixel, share] of fillLetter(ticker.charAt(0)).entries())
    rows[pixel + Math.floor(pixel / SIDE) + 1] = Math.round(share * SHADES);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1A\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(shades.flat())),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
