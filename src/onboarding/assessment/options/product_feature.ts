import { createDrawing } from '@/assets/vectors/createDrawing';

/** A price that can go either way from here. */
export const OptionsPicture = createDrawing(
  [62, 56, 12],
  [
    ['M48 108l18-16 14 10 20-18', 'primaryPrimary', 5],
    ['M100 84l42 24m-13 2 13-2-5-12', 'primaryOutlineVariant', 5],
    ['M100 84l40-30m-13-1 13 1-3 13', 'primaryPrimary', 5],
    ['M92 84a8 8 0 1 0 16 0a8 8 0 1 0-16 0z', 'primaryPrimary'],
    ['M97 84a3 3 0 1 0 6 0a3 3 0 1 0-6 0z', 'primaryContainerLow'],
  ],
);
