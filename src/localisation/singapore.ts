import { TRANSLATIONS } from './tables/en-sg/index';

/** The texts that the app starts with. Phones have them all. */
export const startTexts = TRANSLATIONS;
export const hasAllTexts = true;

export const loadAllTexts = () => Promise.resolve(TRANSLATIONS);
