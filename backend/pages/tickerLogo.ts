import { random } from '@backend/world/core/random';

import { outlineOf } from './lettering';
import { writePng } from './png';

/** Red, green and blue. */
const grounds = [
  [29, 53, 87],
  [140, 59, 42],
  [91, 75, 196],
  [31, 111, 104],
  [128, 89, 31],
  [35, 82, 209],
  [66, 52, 76],
];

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

/** Steps between the ground and white. */
const SHADES = 16;

/**
 * Companies' own logos belong to them: each security gets its first letter on a colour of its own. It is a bitmap, since
 * lists are full of logos, and browsers take much longer over a drawing.
 */
export function drawTickerLogo(ticker: string) {
  const ground = grounds[Math.floor(random(1, ticker, 'logo') * grounds.length)] ?? [0, 0, 0];
  const palette = Array.from({ length: SHADES + 1 }, (_, shade) =>
    ground.map((part) => part + ((255 - part) * shade) / SHADES),
  ).flat();
  const shades = Uint8Array.from(fillLetter(ticker.charAt(0)), (share) =>
    Math.round(share * SHADES),
  );
  const lines = Array.from({ length: SIDE }, (_, row) =>
    shades.subarray(row * SIDE, (row + 1) * SIDE),
  );
  return writePng({ side: SIDE, bitsPerPixel: 8, lines, palette });
}
