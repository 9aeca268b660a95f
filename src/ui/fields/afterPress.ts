/** Phones move nothing before a press is over. */
export const afterPress = (run: () => void) => run();
