import { createLineIcon } from './createLineIcon';

export const ic_question_circle = createLineIcon(
  17,
  17,
  'M0.5 8.5A8 8 0 1 0 16.5 8.5A8 8 0 1 0 0.5 8.5ZM6.2 6.6A2.3 2.3 0 1 1 9.6 8.6C8.8 9.1 8.5 9.5 8.5 10.3M8.35 12.6A0.15 0.15 0 1 0 8.65 12.6A0.15 0.15 0 1 0 8.35 12.6Z',
  { color: '#3F74DE', isScaled: true },
);
