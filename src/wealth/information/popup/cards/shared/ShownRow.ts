/** A figure as a card of either design shows it. */
export interface ShownRow {
  label: string;
  value: string;
}

/** The rows whose figure is known, each figure written by `write`. */
export const knownRows = <Figure>(
  rows: readonly (readonly [label: string, figure: Figure | null | undefined])[],
  write: (figure: Figure) => string,
): ShownRow[] =>
  rows.flatMap(([label, figure]) => (figure == null ? [] : { label, value: write(figure) }));

export const withPercent = (figure: number | string) => `${figure}%`;
