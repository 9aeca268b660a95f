/** In `onSuccess` of a read: an answer that lacks what it must have is reported and ends as a failure. */
export function assertAnswer(hasRightForm: unknown): asserts hasRightForm {
  if (!hasRightForm) throw new TypeError('The answer has the wrong form');
}
