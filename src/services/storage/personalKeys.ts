import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { STORAGE_KEYS } from '@/constants/storageKeys';

/** In a browser, the whole of the stored state. */
export const TAB_STATE_KEY = 'persist:tab';

/**
 * Texts that tell of a customer's person or money. They go at logout, and a browser, which can't encrypt them,
 * keeps them no longer than the tab.
 */
export const PERSONAL_KEYS: readonly string[] = [
  TAB_STATE_KEY,
  STORAGE_KEYS.KIDS_GOAL,
  'residentialStatus',
  /** The last withdrawal, with the bank account that it goes to. */
  'withdrawPayload',
  // A risk assessment that isn't finished lies under the name of its portfolio type.
  ...Object.values(PORTFOLIO_TYPES),
];
