export const SIZE = 50;

interface Insets {
  top: number;
  bottom: number;
}

/** Within these the whole button is on screen, clear of the status bar and of the home indicator. */
export const boundsIn = (width: number, height: number, { top, bottom }: Insets) => ({
  top,
  maxX: width - SIZE,
  maxY: height - bottom - SIZE,
});

export function clamp(value: number, from: number, to: number) {
  'worklet';
  return Math.min(Math.max(value, from), to);
}

/** The edge that a released button goes to: the nearer one. */
export function edgeFor(x: number, width: number) {
  'worklet';
  return x >= width / 2 - SIZE / 2 ? width - SIZE : 0;
}
