import type { Situation } from '.';

/** Tiers and free trades. */
export const settingsPricing = {} satisfies Record<string, Situation>;
