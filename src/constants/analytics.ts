/** Status words that events send as label values. */
export const GA_STATUS_CODES = {
  SUCCESS: 'success',
  FAILURE: 'failure',
  TRUE: 'true',
  FALSE: 'false',
} as const;
