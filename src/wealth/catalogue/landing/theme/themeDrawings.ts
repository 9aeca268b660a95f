import { createDrawing } from '@/assets/vectors/createDrawing';
import { createNightScene } from '@/wealth/catalogue/landing/createNightScene';

/** One object twice: small for lists, and by night for the top of its page. */
const createPictures = (...drawing: Parameters<typeof createDrawing>) => ({
  icon: createDrawing(...drawing),
  scene: createNightScene(...drawing),
});

/** Two wind turbines. */
export const esg = createPictures(
  [140, 60, 17],
  [
    ['M130 98h3l1.5 36h-6z', 'primaryOnContainer'],
    [
      'M131.5 97q7-11 20-11-7 9-20 11zM131.5 97q6 12-.5 23-4-11 .5-23zM131.5 97q-13-1-19.5-12 12 2 19.5 12z',
      'B08',
    ],
    ['M131.5 97v.1', 'primaryOnContainer', 5],
    ['M86 74h4l3 68H83z', 'primaryOnContainer'],
    [
      'M88 72q-9-21 0-42 8 21 0 42zM88 72q23 3 36 21-22-4-36-21zM88 72q-14 18-36 21 14-17 36-21z',
      'primaryPrimary',
    ],
    ['M88 72v.1', 'primaryOnContainer', 9],
  ],
);

/** A rocket. */
export const technology = createPictures(
  [138, 58, 15],
  [
    ['M94 124v10M100 124v20M106 124v10', 'primaryContainerLow', 3],
    ['M84 90l-14 16v18l18-11zM116 90l14 16v18l-18-11zM91 112h18l-2 7H93z', 'primaryOnContainer'],
    ['M100 34c18 16 22 48 13 79H87c-9-31-5-63 13-79z', 'primaryPrimary'],
    ['M100 34v79H87c-9-31-5-63 13-79z', 'B08'],
    ['M100 70v.1', 'primaryOnContainer', 19],
    ['M100 70v.1', 'primaryContainerLow', 12],
  ],
);

/** A heart and its beat. */
export const healthcare = createPictures(
  [138, 54, 16],
  [
    ['M100 72c10-22 42-15 42 11 0 21-24 37-42 50z', 'primaryPrimary'],
    ['M100 72c-10-22-42-15-42 11 0 21 24 37 42 50z', 'B08'],
    ['M71 94h14l7-14 12 28 7-14h18', 'primaryContainerLow', 4],
  ],
);

/** A pagoda beside new towers. */
export const china = createPictures(
  [134, 54, 16],
  [
    ['M118 138V78l15-9v69z', 'primaryPrimary'],
    ['M135 138V94h15v44z', 'B08'],
    ['M124 86h3m-3 9h3m-3 9h3m-3 9h3M141 103h3m-3 9h3m-3 9h3', 'primaryContainerLow', 2],
    ['M75 64h18v14H75zM71 86h26v16H71zM67 110h34v28H67z', 'B08'],
    [
      'M84 48q8 13 20 12l-5 6H69l-5-6q12 1 20-12zM74 76h20q6 7 15 6l-5 6H64l-5-6q9 1 15-6zM70 99h28q7 8 16 7l-5 6H59l-5-6q9 1 16-7zM78 138v-11a6 6 0 0 1 12 0v11z',
      'primaryOnContainer',
    ],
    ['M84 50V38', 'primaryOnContainer', 2.5],
  ],
);

/** A globe, and coins piling up beside it. */
export const income = createPictures(
  [136, 54, 15],
  [
    ['M92 52a38 38 0 0 1 0 76z', 'primaryPrimary'],
    ['M92 52a38 38 0 0 0 0 76z', 'B08'],
    ['M92 53c-24 18-24 56 0 74 24-18 24-56 0-74zM57 78h70M57 102h70', 'primaryContainerLow', 2],
    ['M118 138h12m-12-8h12M141 138h12m-12-8h12m-12-8h12m-12-8h12', 'primaryOnContainer', 6],
  ],
);
