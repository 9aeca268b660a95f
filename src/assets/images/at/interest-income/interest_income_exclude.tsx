import { createDrawing } from '@/assets/vectors/createDrawing';

/** A coin with a per cent sign, beside rising stacks. */
export const InterestIncomeDrawing = createDrawing(
  [62, 56, 16],
  [
    ['M50 118h24v24H50zM78 104h24v38H78z', 'primaryOnFixedVariant'],
    ['M50 126h24M50 134h24M78 112h24M78 122h24M78 132h24', 'primaryOutlineVariant', 1.5],
    ['M124 58a32 32 0 1 0 0 64 32 32 0 0 0 0-64z', 'primaryPrimary'],
    [
      'M136 76l-24 28M113 75a5 5 0 1 0 0 10 5 5 0 0 0 0-10zM135 95a5 5 0 1 0 0 10 5 5 0 0 0 0-10z',
      'primaryOnPrimary',
      3.5,
    ],
  ],
);
