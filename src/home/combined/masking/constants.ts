/** Asterisks in place of what somebody has, and of what they earned with it. */
export const WORTH_MASK_COUNT = 6;
export const PNL_MASK_COUNT = 4;
/** @public */
export const PNL_VALUE_DP_COUNT = 2;
