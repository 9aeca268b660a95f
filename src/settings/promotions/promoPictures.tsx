/*
 * Builds the two promotion pictures from SVG paths, each paired with the name of a colour.
 */
import { createDrawing } from '@/assets/vectors/createDrawing';

/**
 * The box starts at y = 98, just where the lid ends: 84 plus its height of 14.
 */
const box = 'M70 98h60v38H70z';
const lid = 'M64 84h72v14H64z';

/** A present, where codes are entered. */
export const promotion_header = createDrawing(
  [140, 52, 14],
  [
    [box, 'primaryPrimary'],
    [lid, 'B08'],
    ['M94 84h12v52H94z', 'materialSurfaceBright'],
    ['M100 84c-8-20-30-18-26-4 2 4 12 5 26 4zM100 84c8-20 30-18 26-4-2 4-12 5-26 4z', 'B08', 4],
  ],
);

/**
 * Drawn twice below, in two colours. An arc of radius 8 cuts a notch into each side, and 14 + 16 +
 * 14 gives the height of 44.
 */
const ticket = 'M62 84h76v14a8 8 0 0 0 0 16v14H62v-14a8 8 0 0 0 0-16z';

/** A voucher, where none has been applied. */
export const empty_promo = createDrawing(
  [136, 58, 16],
  [
    [ticket, 'materialSurfaceBright'],
    [ticket, 'primaryOnContainer', 4],
    ['M114 88v4M114 100v4M114 112v4M114 122v2', 'primaryOutlineVariant', 3],
    ['M76 100h24M76 112h16', 'primaryPrimary', 4],
  ],
);
