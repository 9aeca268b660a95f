/** Measures of the menu, whose head folds while its list scrolls. */
export const CARD_HEIGHT = 72;
export const SPACING = 16;
export const DISTANCE_FROM_NAVBAR = 24;
export const APP_BAR_HEIGHT = 64;
export const MAX_OFFSET_Y = 32;
