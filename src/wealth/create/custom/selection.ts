/** The ticked ETFs by symbol, in the order of ticking. */
export type Selection = Record<string, true>;

/** Of one portfolio. */
export const MOST_ETFS = 8;

export const toSelection = (etfs: readonly { symbol: string }[]): Selection =>
  Object.fromEntries(etfs.map(({ symbol }) => [symbol, true]));

/** Ticks or unticks; nothing where there is no room for another. */
export function toggleSymbol(selection: Selection, symbol: string): Selection | undefined {
  const { [symbol]: isTicked, ...others } = selection;
  if (isTicked) return others;
  return Object.keys(others).length < MOST_ETFS ? { ...others, [symbol]: true } : undefined;
}
