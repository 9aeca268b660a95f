import { createDrawing } from '@/assets/vectors/createDrawing';

/** A bank between its hills. */
export const BankDrawing = createDrawing(
  [148, 48, 14],
  [
    ['M58 76l42-24 42 24v8H58z', 'primaryPrimary'],
    ['M66 88h10v30H66zM95 88h10v30H95zM124 88h10v30h-10z', 'primaryOnFixedVariant'],
    ['M60 120h80v8H60z', 'primaryPrimary'],
    ['M54 130h92v8H54z', 'primaryOnContainer'],
  ],
);
