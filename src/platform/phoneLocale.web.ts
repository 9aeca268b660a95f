/** Formats know it too, but a browser takes long to make its first. */
export const getPhoneLocale = () => navigator.language;
