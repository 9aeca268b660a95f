import type { PageText } from './portfolioPages';

/** For those who begin to invest. */
export const learnPages: Partial<Record<string, PageText>> = {};
