import { CARD_HEIGHT, MAX_OFFSET_Y, SPACING } from './constants';

/** From 0 at `start` to 1 at `end`. */
function portion(value: number, start: number, end: number) {
  'worklet';
  return Math.min(1, Math.max(0, (value - start) / (end - start)));
}

const FOLDED_AT = CARD_HEIGHT + MAX_OFFSET_Y;
const WIDE_AT = 1.3 * CARD_HEIGHT + MAX_OFFSET_Y;

/** Only the name is left. */
export function isFolded(offsetY: number) {
  'worklet';
  return offsetY >= FOLDED_AT;
}

/** How far the menu's head has moved up. */
export function getHeadShift(offsetY: number) {
  'worklet';
  return -MAX_OFFSET_Y * portion(offsetY, 0, FOLDED_AT);
}

/** The user card first moves up, then folds its lower part away, and last takes the full width. */
export function getFolding(offsetY: number, screenWidth: number, lowerHeight: number) {
  'worklet';
  const folded = portion(offsetY, MAX_OFFSET_Y, FOLDED_AT);
  const widened = portion(offsetY, FOLDED_AT, WIDE_AT);
  return {
    // Pulled down beyond the top, it follows.
    cardShift: -Math.min(offsetY, MAX_OFFSET_Y),
    upperWidth: screenWidth - 2 * SPACING * (1 - widened),
    lowerShift: -CARD_HEIGHT * folded,
    cardHeight: CARD_HEIGHT + lowerHeight * (1 - folded),
  };
}
