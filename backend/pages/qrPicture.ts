import { crc32, deflateSync } from 'node:zlib';

import { encode } from 'uqr';

const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
/** Pixels along one module: at one bit a pixel, a byte. */
const SCALE = 8;

function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type), data]);
  const whole = Buffer.alloc(body.length + 8);
  whole.writeUInt32BE(data.length);
  whole.set(body, 4);
  whole.writeUInt32BE(crc32(body), body.length + 4);
  return whole;
}

/** A black and white PNG of the text's QR code. */
export function drawQrCode(text: string) {
  const { data, size } = encode(text, { ecc: 'M', border: 4 });
  const header = Buffer.alloc(13);
  header.writeUInt32BE(size * SCALE, 0);
  header.writeUInt32BE(size * SCALE, 4);
  header.writeUInt8(1, 8);
  // Each line begins with its filter, none.
  const lines = data.flatMap((row) =>
    Array<Buffer>(SCALE).fill(Buffer.from([0, ...row.map((isDark) => (isDark ? 0 : 0xff))])),
  );
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(lines))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
