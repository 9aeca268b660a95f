// The amount sliders go from 0 to 900 in hundreds, and from there through each power of ten in nine steps.

export const MAX_SLIDER_POSITION = 46;
const MAX_SLIDER_AMOUNT = 10_000_000;

const STEPS_PER_DECADE = 9;
const FIRST_STEP = 100;

/** The amount at a whole position. */
export function sliderActualValue(position: number): number {
  const decade = Math.max(0, Math.floor((position - 1) / STEPS_PER_DECADE));
  return (position - decade * STEPS_PER_DECADE) * FIRST_STEP * 10 ** decade;
}

/** An amount between two points has a fractional position; one outside the scale has none. */
export function sliderPosition(amount: number, max = MAX_SLIDER_AMOUNT): number | undefined {
  if (!(amount >= 0 && amount <= max)) return undefined;
  let decade = 0;
  while (amount >= FIRST_STEP * 10 ** (decade + 1)) decade += 1;
  return amount / (FIRST_STEP * 10 ** decade) + decade * STEPS_PER_DECADE;
}
