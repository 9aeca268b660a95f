import { getXInRange } from './range';
import type { Bounds, PlottedPoint } from './types';

const clamp = (value: number, min: number, max: number) => {
  'worklet';
  return Math.min(Math.max(value, min), max);
};

/** How far a finger may stray before its direction counts. */
export const TOUCH_SLOP = 5;

/** Whether a touch that has come this far belongs to the page, which then scrolls. */
export function isScroll(horizontal: number, vertical: number): boolean {
  'worklet';
  return Math.abs(vertical) > TOUCH_SLOP && Math.abs(horizontal) < TOUCH_SLOP * Math.sqrt(3);
}

/** The point at the finger's share of the way from the first to the last, not the nearest one. */
export function getSelectedIndex(fingerX: number, plotted: readonly PlottedPoint[]): number {
  const last = plotted.length - 1;
  const start = plotted[0]?.position.x ?? 0;
  const end = plotted[last]?.position.x ?? 0;
  if (fingerX < start) return 0;
  if (fingerX >= end) return last;
  return clamp(Math.floor(((fingerX - start) / (end - start)) * last), 0, last);
}

interface SharedPlot {
  /** Without the paddings. */
  width: number;
  padding: number;
  x: Bounds;
}

/**
 * The same for one of several series, counted from the left edge of their common range: a shorter
 * series reaches its last point earlier.
 */
export function getSelectedIndexInRange(
  fingerX: number,
  count: number,
  /** Of the last point. */
  lastDate: number,
  { width, padding, x }: SharedPlot,
): number {
  const last = count - 1;
  if (last < 1) return 0;
  const share = Math.max(0, fingerX - padding) / getXInRange(width, lastDate, x);
  return clamp(Math.floor(share * last), 0, last);
}

export const LABEL_HEIGHT = 25;

/** The label of a selected point: above its dot, below it near the top edge, always on the canvas. */
export function getTooltipPosition(
  dot: { x: number; y: number },
  { width, height }: { width: number; height: number },
  canvasWidth: number,
) {
  'worklet';
  const above = dot.y - (4 / 3) * height;
  return {
    left: clamp(dot.x - width / 2, 0, Math.max(0, canvasWidth - width)),
    top: above < height ? dot.y + height / 3 : above,
  };
}
