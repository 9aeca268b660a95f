import { deviceUtils } from './device';

/** Factor for the text sizes of the oldest screens, by the area of the window. */
export function fontSize(): number {
  const { width, height } = deviceUtils;
  const area = width * height;
  if (area < 253_980) return 1.2646416299825454;
  if (area < 307_326) return 1.3072026041666667;
  if (area < 334_005) return area / 216_000;
  if (area >= 719_412) return 1.467268229166667;
  return width < 500 && height >= 926 ? 1.64067265625 : area / 230_400;
}

export const FONT_SIZE = fontSize();
