import type { Situation } from '.';

/** Codes and invitations. */
export const settingsPromotions = {} satisfies Record<string, Situation>;
