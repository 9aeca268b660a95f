import { createDrawing } from './createDrawing';

/** An identity card with a padlock, where an account isn't open yet. */
export const KycBlockedDrawing = createDrawing(
  [138, 60, 18],
  [
    ['M58 74h84a6 6 0 0 1 6 6v50a6 6 0 0 1-6 6H58a6 6 0 0 1-6-6V80a6 6 0 0 1 6-6z', 'B08'],
    ['M74 88a9 9 0 1 1 0 18a9 9 0 0 1 0-18z', 'primaryContainerLow'],
    ['M60 124c0-8 6-13 14-13s14 5 14 13z', 'primaryContainerLow'],
    ['M98 92h36M98 103h24', 'primaryContainerLow', 4],
    ['M116 124v-6a9 9 0 0 1 18 0v6', 'primaryOnFixedVariant', 4],
    [
      'M111 123h28a3 3 0 0 1 3 3v19a3 3 0 0 1-3 3h-28a3 3 0 0 1-3-3v-19a3 3 0 0 1 3-3z',
      'primaryOnFixedVariant',
    ],
  ],
);
