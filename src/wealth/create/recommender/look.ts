/** The dashboard shows the recommender dark, the onboarding light. */
export type Look = 'light' | 'dark';
