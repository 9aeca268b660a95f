/** Scripts and files have addresses too; neither is a page. */
export const isWebAddress = (url: string) => /^https?:\/\/[^/]/i.test(url);
