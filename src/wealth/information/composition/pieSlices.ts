export interface PieEntry {
  /** On any scale: each entry is divided by the sum of all. */
  percent: number;
  color: string;
  label?: string;
}

export interface PieSlice extends PieEntry {
  /** From 0 to 1 */
  share: number;
  /** Degrees clockwise from twelve o'clock */
  startAngle: number;
  /** The middle of its label */
  x: number;
  y: number;
}

/** Entries that add up to nothing give no slices. */
export function pieSlices(
  data: readonly PieEntry[],
  centre: number,
  labelRadius: number,
): PieSlice[] {
  const total = data.reduce((sum, { percent }) => sum + percent, 0);
  if (!(total > 0)) return [];
  let nextAngle = 0;
  return data.map((entry) => {
    const share = entry.percent / total;
    const startAngle = nextAngle;
    nextAngle += 360 * share;
    const middle = ((startAngle + 180 * share) * Math.PI) / 180;
    return {
      ...entry,
      share,
      startAngle,
      x: centre + labelRadius * Math.sin(middle),
      y: centre - labelRadius * Math.cos(middle),
    };
  });
}
