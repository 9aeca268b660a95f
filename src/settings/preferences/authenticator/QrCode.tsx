import type { RefObject } from 'react';
import Svg, { Path, Rect } from 'react-native-svg';
import { encode } from 'uqr';

/** Points along one module: whole ones, so that no light shines through between them. */
const SCALE = 4;
/** Pixels along the saved picture. */
const PICTURE_SIZE = 1024;

interface QrCodeProps {
  value: string;
  label: string;
  /** Takes the drawing, for its picture. */
  ref: RefObject<Svg | null>;
}

/** Black on white in every theme, as cameras want it. */
export function QrCode({ value, label, ref }: QrCodeProps) {
  const { data, size } = encode(value, { ecc: 'M', border: 4 });
  const outline = data
    .flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')))
    .join('');
  return (
    <Svg
      ref={ref}
      role="img"
      aria-label={label}
      width={size * SCALE}
      height={size * SCALE}
      viewBox={`0 0 ${size} ${size}`}
    >
      <Rect width={size} height={size} fill="#FFF" />
      <Path d={outline} fill="#000" />
    </Svg>
  );
}

/** The drawing as a PNG in base64. */
export const pictureOf = (code: Svg) =>
  new Promise<string>((resolve) =>
    code.toDataURL(resolve, { width: PICTURE_SIZE, height: PICTURE_SIZE }),
  );
