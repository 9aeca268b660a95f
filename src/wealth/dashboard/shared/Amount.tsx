/*
 * Writes an amount as sign, currency and size, and passes its direction on for the colour and the
 * arrow. The direction comes from the rounded amount and the size from the unrounded one, so
 * -0.004 shows as S$<0.01 without a minus.
 */
import { formatFigure } from '@/localisation/amounts';
import { getCurrencySign } from '@/localisation/currencySigns';
import { ReturnChangeComponent } from '@/ui/text/ReturnChangeComponent';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';

import { getChangeType } from './getChangeType';
import { testIds } from './valueTestIds';

export interface AmountProps {
  currency: string;
  amount: number | string | null | undefined;
  /** Counts with `showInSameColor` only. */
  amountTextColor?: ColorName;
  /** An arrow in place of the minus. */
  showIcon?: boolean;
  showInSameColor?: boolean;
  textVariant?: TypescaleKey;
  testID?: string;
}

const DIRECTIONS = { positive: 1, neutral: 0, negative: -1 };

/** Money in the colour of its sign. A missing amount is a dash. */
export function Amount({
  currency,
  amount,
  amountTextColor = 'B01',
  showIcon = false,
  showInSameColor = false,
  textVariant = 'Sub3-Semi',
  testID = testIds.PORTFOLIO_CARD_AMOUNT,
}: AmountProps) {
  const direction = DIRECTIONS[getChangeType(amount)];
  // String and parseFloat bring numbers, numeric strings and missing values to one path: '-1234.5'
  // becomes 1234.5, and undefined becomes NaN, which ends as the dash. A string must not carry
  // thousands separators, as parseFloat stops at a comma.
  const size = formatFigure(Math.abs(Number.parseFloat(String(amount))));
  const minus = direction < 0 && !showIcon ? '-' : '';
  return (
    <ReturnChangeComponent
      value={direction}
      displayValue={size ? minus + getCurrencySign(currency) + size : '-'}
      showIcon={showIcon}
      color={showInSameColor ? amountTextColor : undefined}
      textVariant={textVariant}
      testID={testID}
    />
  );
}
