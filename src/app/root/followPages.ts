/** Phones read a new page by themselves. */
export const followPages = () => {};
