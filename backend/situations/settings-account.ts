import type { Situation } from '.';

/** Contact details and the rest of the account. */
export const settingsAccount = {} satisfies Record<string, Situation>;
