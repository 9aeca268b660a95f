import { createDrawing } from '@/assets/vectors/createDrawing';

/** A letter with a line or two on it. */
export const FeedbackDrawing = createDrawing(
  [146, 50, 16],
  [
    [
      'M62 62h72a6 6 0 0 1 6 6v46a6 6 0 0 1-6 6H62a6 6 0 0 1-6-6V68a6 6 0 0 1 6-6z',
      'primaryPrimary',
    ],
    ['M60 68l38 30 38-30', 'primaryOnPrimary', 5],
  ],
);
