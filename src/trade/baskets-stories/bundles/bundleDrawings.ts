import { createDrawing } from '@/assets/vectors/createDrawing';

const BASKET = [
  ['M62 104h76l-9 42H71z', 'primaryOnFixedVariant'],
  ['M58 104h84', 'primaryOnContainer', 7],
  ['M84 117l2 18M100 117v18M116 117l-2 18', 'primaryOutlineVariant', 4],
] as const;

/** Three bars in a basket */
export const BundlesDrawing = createDrawing(
  [140, 58, 16],
  [
    ['M72 104V80h16v24zM112 104V52h16v52z', 'primaryPrimary'],
    ['M92 104V66h16v38z', 'B08'],
    ...BASKET,
  ],
);

/** A basket with room for one more bar */
export const DiyBundleDrawing = createDrawing(
  [120, 62, 20],
  [
    ['M72 104V80h16v24z', 'primaryPrimary'],
    ['M92 104V70h16v34z', 'B08'],
    ['M121 53v18M112 62h18', 'primaryOnFixedVariant', 5],
    ...BASKET,
  ],
);
