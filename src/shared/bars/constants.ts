/** Of the homes' top bar, below the status bar. */
export const APP_BAR_HEIGHT = 48;
