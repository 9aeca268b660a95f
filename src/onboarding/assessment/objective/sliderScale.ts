import * as scale from '@/utils/amountScale';

const LARGEST_AMOUNT = 100_000_000;

/** The amount that a whole position stands for. The slider begins at 1. */
export const sliderActualValue = (position: number) => scale.sliderActualValue(position) || 1;

/** Where the thumb stands: between two positions for an amount that no position has. */
export function sliderValue(given: number | string | undefined): number | undefined {
  const amount = Number(given);
  return amount === 0 ? 1 : scale.sliderPosition(amount, LARGEST_AMOUNT);
}
