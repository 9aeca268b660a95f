import { STORAGE_KEYS } from '@/constants/storageKeys';
import { networkDiagnostics } from '@/services/networkDiagnostics';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { PERSONAL_KEYS } from '@/services/storage/personalKeys';

/**
 * What the key-value store holds of a customer, beside the stored state. Everything else in it belongs to the
 * phone: its region, and which introductions were shown on it. A new key that holds something of the customer
 * has to be named here, or in `PERSONAL_KEYS`.
 */
const CUSTOMER_KEYS: readonly string[] = [
  STORAGE_KEYS.PUSH_NOTIFICATION_PAYLOAD,
  STORAGE_KEYS.CAMPAIGN_ATTRIBUTION,
  STORAGE_KEYS.CA_BANNER_DISMISSED,
  STORAGE_KEYS.DAILY_PULSE_SEEN,
  STORAGE_KEYS.DEFAULT_PORTFOLIO_MARKET,
  STORAGE_KEYS.FD_MATURITY_POPUP_SHOWN,
  STORAGE_KEYS.FIRST_DERIVATIVE_ORDER_EXECUTED,
  STORAGE_KEYS.GUARANTEED_INVESTED_BANNER_SHOWN,
  STORAGE_KEYS.INSUFFICIENT_FUNDS_MODAL_SHOWN_DATE,
  STORAGE_KEYS.ONBOARDING_COMPLETED_AT,
  STORAGE_KEYS.SMART_ORDER_PLACED,
  STORAGE_KEYS.VIEWED_MATURING_PORTFOLIOS,
  'MOENGAGE_USER_UNIQUE_ID',
  'code-verifier',
  'PORTFOLIO_TYPE',
  'PREVIOUS_PORTFOLIO_TYPE',
  ...PERSONAL_KEYS,
];

export function deleteStoredCustomerData() {
  for (const key of CUSTOMER_KEYS) keyValueStorage.delete(key);
  networkDiagnostics.resetSentryLogsData();
  // The next customer may not have seen them.
  keyValueStorage.setBoolean(STORAGE_KEYS.KIDS_INTRO_SEEN, false);
  keyValueStorage.setBoolean(STORAGE_KEYS.HKEX_INTRO_SEEN, false);
}
