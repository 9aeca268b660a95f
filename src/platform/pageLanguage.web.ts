/** Screen readers choose their voice by it, and Chinese its punctuation. */
export const setPageLanguage = (tag: string) => {
  document.documentElement.lang = tag;
};
