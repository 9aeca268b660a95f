import { createDrawing } from '@/assets/vectors/createDrawing';

/** Three markets side by side. */
export const Intro2 = createDrawing(
  [66, 62, 16],
  [
    ['M62 138v-30h20v30z', 'B08'],
    ['M90 138V92h20v46z', 'primaryPrimary'],
    ['M118 138V72h20v66z', 'primaryOnFixedVariant'],
    ['M66 96l32-20 8 4 26-24M120 55h13v13', 'primaryOnContainer', 3],
    ['M54 138h92', 'primaryOnContainer', 4],
  ],
);
