import { createDrawing } from '@/assets/vectors/createDrawing';

/** The towers along the harbour. */
export const Intro1 = createDrawing(
  [136, 58, 18],
  [
    ['M52 138V92h20v46z', 'B08'],
    ['M126 138V84l20 8v46z', 'B08'],
    ['M76 138V58l4-8h14l4 8v80z', 'primaryPrimary'],
    ['M102 138V78l20-22v82z', 'primaryOnFixedVariant'],
    ['M87 50V38M121 58V44', 'primaryOnContainer', 2],
    ['M82 68h10M82 80h10M82 92h10M82 104h10M82 116h10', 'primaryContainerLow', 2],
    ['M105 80l14 16-14 16 14 16', 'primaryContainerHigh', 1.5],
    ['M46 138h108', 'primaryOnContainer', 4],
  ],
);
