/*
 * Turns the numbers of a selected day into display texts, and separately into flags for what
 * changes the layout or colours. Both start from the same GraphSelection: the texts replace
 * missing values with a dash or a zero, and the flags keep the difference.
 */
import { formatFigure } from '@/localisation/amounts';
import { toDecimal } from '@/utils/decimal';
import type { GraphSelection } from '@/wealth/dashboard/portfolio-details/graph/selection';
import { getChangeType } from '@/wealth/dashboard/shared/getChangeType';

type Figure = number | string | null | undefined;

export const NO_FIGURE = '-';

/**
 * The size is formatted without its sign so that the minus can go before the currency: -5 with '$'
 * gives '-$' and then the formatted 5, not '$-5'.
 */
export function writeAmount(value: Figure, sign = '') {
  const size = formatFigure(toDecimal(value)?.abs().toNumber());
  if (!size) return NO_FIGURE;
  return `${getChangeType(value) === 'negative' ? '-' : ''}${sign}${size}`;
}

export function writePercentage(value: Figure) {
  const text = formatFigure(value);
  return text ? `${text}%` : NO_FIGURE;
}

/** For a figure beside an arrow. */
export function withoutMinus(text: string) {
  'worklet';
  // The length check spares NO_FIGURE, which is itself a single minus.
  return text.length > 1 && text.startsWith('-') ? text.slice(1) : text;
}

export type FigureTexts = ReturnType<typeof getFigureTexts>;
export type SelectionFlags = ReturnType<typeof getSelectionFlags>;

/** The selected day in words. `sign` is that of the portfolio's currency. */
export function getFigureTexts(day: GraphSelection, sign: string) {
  // These two are compared as texts below. If the return and the dividend read the same, the
  // remainder is written from 0, even when digits lost in formatting differ.
  const changeText = writeAmount(day.periodReturnAmount, sign);
  const dividendPaidOutText = writeAmount(day.selectedDividendPaidOut, sign);
  // A return of 25 with 10 paid out leaves 15. No return leaves this undefined, which is written
  // as NO_FIGURE.
  const rest = toDecimal(day.periodReturnAmount)?.minus(day.selectedDividendPaidOut ?? 0);
  // A buffer reaches from what there was at the beginning of the year down to the protected level.
  const buffered = toDecimal(day.selectedGapToBufferValue)?.minus(day.selectedBufferValue ?? 0);
  // Missing percentages are written from 0, so only the flags tell an absent level from a real
  // zero.
  return {
    priceText: writeAmount(day.selectedPointValue),
    investedAmountText: writeAmount(day.selectedInvestedAmount, sign),
    returnText: writePercentage(day.periodReturnPercentage),
    changeText,
    dividendPaidOutText,
    absPortfolioReturn: writeAmount(
      rest && changeText === dividendPaidOutText ? 0 : rest?.toNumber(),
      sign,
    ),
    selectedCapValue: writePercentage(day.selectedCapPercentage ?? 0),
    selectedBufferValue: writePercentage(day.selectedBufferPercentage ?? 0),
    selectedBufferKickin: writePercentage(day.selectedGapToBufferPercentage ?? 0),
    bufferTooltipAmount: writeAmount(buffered?.toNumber(), sign),
    protectedTooltipAmount: writeAmount(day.selectedBufferValue, sign),
  };
}

/** What of the selected day changes more than a text. */
export const getSelectionFlags = (day: GraphSelection) => ({
  isPointSelected: day.isPointSelected,
  changeType: getChangeType(day.periodReturnAmount),
  returnType: getChangeType(day.periodReturnPercentage),
  hasDividend: Number(day.selectedDividendPaidOut) > 0,
  hasBuffer: day.selectedBufferPercentage !== null,
  hasCap: day.selectedCapPercentage !== null,
  hasKickIn: day.selectedGapToBufferPercentage !== null,
  hasProtectionEnd: day.selectedProtectionEnd !== null,
});
