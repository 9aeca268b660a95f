/** The page itself asks for the fonts: see public/index.html. */
export const useAppFonts = () => {};
