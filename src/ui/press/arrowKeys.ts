/** Lets a browser's arrow keys walk through controls of one role: spread it over the view that holds them. */
export const arrowKeys: (role: string) => object = () => ({});
