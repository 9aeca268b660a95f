import { createDrawing } from '@/assets/vectors/createDrawing';

/** A portfolio in its parts. */
export const managedPortfolio = createDrawing(
  [142, 58, 14],
  [
    ['M96 92V54a38 38 0 1 0 32.9 57z', 'primaryPrimary'],
    ['M102 86V48a38 38 0 0 1 36.6 27.8z', 'B08'],
    ['M104 94l35-10a38 38 0 0 1-2.4 28.8z', 'primaryOnContainer'],
  ],
);

/** An open lock. */
export const noLockIn = createDrawing(
  [66, 64, 14],
  [
    ['M84 84V66a18 18 0 0 1 35-6', 'primaryOnContainer', 7],
    [
      'M72 84h56a6 6 0 0 1 6 6v36a6 6 0 0 1-6 6H72a6 6 0 0 1-6-6V90a6 6 0 0 1 6-6z',
      'primaryPrimary',
    ],
    ['M100 104v.1M100 104v10', 'primaryContainerLow', 6],
  ],
);

/** A question and its answer. */
export const experts = createDrawing(
  [138, 52, 14],
  [
    [
      'M60 54h52a8 8 0 0 1 8 8v24a8 8 0 0 1-8 8H80l-14 12V94h-6a8 8 0 0 1-8-8V62a8 8 0 0 1 8-8z',
      'B08',
    ],
    ['M66 68h40M66 80h24', 'primaryContainerLow', 4],
    [
      'M98 88h44a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8h-4v12l-14-12H98a8 8 0 0 1-8-8V96a8 8 0 0 1 8-8z',
      'primaryOnContainer',
    ],
    ['M104 105h32', 'primaryContainerLow', 4],
  ],
);

/** A shield. */
export const trusted = createDrawing(
  [138, 58, 16],
  [
    ['M100 48l34 12v26c0 22-14 36-34 46c-20-10-34-24-34-46V60z', 'primaryPrimary'],
    ['M100 48v84c-20-10-34-24-34-46V60z', 'B08'],
    ['M85 90l11 11 20-22', 'primaryContainerLow', 7],
  ],
);
