import { encode } from 'uqr';

import { writePng } from './png';

/** Pixels along one module: at one bit a pixel, a byte. */
const SCALE = 8;

/** A black and white PNG of the text's QR code. */
export function drawQrCode(text: string) {
  const { data, size } = encode(text, { ecc: 'M', border: 4 });
  const lines = data.flatMap((row) =>
    Array<Buffer>(SCALE).fill(Buffer.from(row.map((isDark) => (isDark ? 0 : 0xff)))),
  );
  return writePng({ side: size * SCALE, bitsPerPixel: 1, lines });
}
