/** Phones tell the language by the text. */
export const setPageLanguage: (tag: string) => void = () => {};
