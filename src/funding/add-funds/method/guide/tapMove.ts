/** A tap turns the page on, but near the left edge back. `x` is measured inside the page. */
export const getTapMove = (x: number, width: number) => (x < width / 2 - 100 ? -1 : 1);
