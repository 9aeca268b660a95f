/**
 * The prompt that the password screen opens by itself. A link that opens the app holds it back, so that the
 * prompt doesn't cover what the link leads to; the next login lets it go again.
 */
export const automaticPrompt = { preventAutoBiometrics: false };
