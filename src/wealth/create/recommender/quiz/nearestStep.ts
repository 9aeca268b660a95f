/** Where a thumb comes to rest that is let go so many steps from the left end. Halfway it goes back. */
export function nearestStep(steps: number): number {
  'worklet';
  return Math.max(0, Math.ceil(steps - 0.5));
}
