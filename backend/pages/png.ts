import { crc32, deflateSync } from 'node:zlib';

const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);

function chunk(type: string, data: Uint8Array) {
  const body = Buffer.concat([Buffer.from(type), data]);
  const whole = Buffer.alloc(body.length + 8);
  whole.writeUInt32BE(data.length);
  whole.set(body, 4);
  whole.writeUInt32BE(crc32(body), body.length + 4);
  return whole;
}

interface Square {
  /** In pixels. */
  side: number;
  bitsPerPixel: 1 | 8;
  /** Packed pixels, without a filter's byte. */
  lines: readonly Uint8Array[];
  /** Red, green and blue of each colour that the pixels number. Without it they are shades of grey. */
  palette?: readonly number[];
}

/** A square PNG. */
export function writePng({ side, bitsPerPixel, lines, palette }: Square) {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(side, 0);
  header.writeUInt32BE(side, 4);
  header.writeUInt8(bitsPerPixel, 8);
  header.writeUInt8(palette ? 3 : 0, 9);
  // Each line begins with its filter, none.
  const filtered = lines.flatMap((line) => [Buffer.alloc(1), line]);
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    ...(palette ? [chunk('PLTE', Buffer.from(palette))] : []),
    chunk('IDAT', deflateSync(Buffer.concat(filtered))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
