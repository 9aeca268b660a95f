/** Points a millisecond along the swipe, and the most points that it may stray to the side. */
const SWIPE = { velocityThreshold: 0.5, directionalOffsetThreshold: 80 };

type Drag = Record<'translationX' | 'translationY' | 'velocityX' | 'velocityY', number>;

const isSwipe = (pointsPerSecond: number, offset: number) =>
  Math.abs(pointsPerSecond) / 1000 > SWIPE.velocityThreshold &&
  Math.abs(offset) < SWIPE.directionalOffsetThreshold;

/** Where a finished drag went, if it was fast and straight enough. */
export function swipeDirection({ translationX, translationY, velocityX, velocityY }: Drag) {
  if (Math.abs(translationX) > Math.abs(translationY)) {
    if (!isSwipe(velocityX, translationY)) return undefined;
    return translationX < 0 ? 'left' : 'right';
  }
  if (!isSwipe(velocityY, translationX)) return undefined;
  return translationY < 0 ? 'up' : 'down';
}
