import type { PageText } from './portfolioPages';

/** Before somebody closes their account. */
export const closurePages: Partial<Record<string, PageText>> = {};
