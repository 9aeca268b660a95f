// One slider reaches from 1 to millions: each decade takes nine positions, one for each leading digit.

const POSITIONS_A_DECADE = 9;
const FIRST_UNIT = 100;
const LARGEST_AMOUNT = 100_000_000;

/** The amount that a whole position stands for. */
export function sliderActualValue(position: number): number {
  if (position === 0) return 1;
  const decade = Math.floor((position - 1) / POSITIONS_A_DECADE);
  return (position - decade * POSITIONS_A_DECADE) * FIRST_UNIT * 10 ** decade;
}

/** Where the thumb stands: between two positions for an amount that no position has. */
export function sliderValue(given: number | string | undefined): number | undefined {
  const amount = Number(given);
  if (amount === 0) return 1;
  if (!(amount > 0 && amount <= LARGEST_AMOUNT)) return undefined;
  let decade = 0;
  while (amount >= FIRST_UNIT * 10 ** (decade + 1)) decade += 1;
  return amount / (FIRST_UNIT * 10 ** decade) + decade * POSITIONS_A_DECADE;
}
