import { createDrawing } from '@/assets/vectors/createDrawing';

/** Days of trading, each higher than the last. */
export const stocks = createDrawing(
  [62, 62, 14],
  [
    ['M68 94v40M92 82v42M116 66v42M140 46v46', 'primaryOnContainer', 3],
    ['M68 102v24M116 74v24', 'B08', 13],
    ['M92 90v24M140 56v24', 'primaryPrimary', 13],
  ],
);

/** A glass over a chart. */
export const analysis = createDrawing(
  [140, 54, 12],
  [
    ['M116 112l18 20', 'primaryOnContainer', 9],
    ['M98 58a32 32 0 1 0 .1 0z', 'materialSurfaceBright'],
    ['M98 58a32 32 0 1 0 .1 0z', 'primaryOnContainer', 5],
    ['M80 100l12-12 10 8 15-18', 'primaryPrimary', 5],
  ],
);

/** A ticket with a line to tear along. */
export const freeTrades = createDrawing(
  [138, 58, 16],
  [
    ['M54 74h92v14a9 9 0 0 0 0 18v14H54v-14a9 9 0 0 0 0-18z', 'primaryPrimary'],
    ['M118 82v.1M118 92v.1M118 102v.1M118 112v.1', 'primaryContainerLow', 4],
    ['M70 98l10 10 20-22', 'primaryContainerLow', 5],
  ],
);

/** One coin on its way into the box. */
export const smallAmounts = createDrawing(
  [100, 62, 18],
  [
    [
      'M62 84h76a5 5 0 0 1 5 5v38a5 5 0 0 1-5 5H62a5 5 0 0 1-5-5V89a5 5 0 0 1 5-5z',
      'primaryPrimary',
    ],
    ['M80 84h40', 'primaryOnContainer', 7],
    ['M76 108h48', 'B08', 5],
  ],
);
