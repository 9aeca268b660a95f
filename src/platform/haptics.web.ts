/** A browser stays still. */
export const hapticFeedback = () => {};
