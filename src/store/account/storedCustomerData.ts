import { AB_TEST_VALUES, STORAGE_KEYS } from '@/constants/storageKeys';
import { BiometricsService } from '@/services/biometrics/BiometricsService';
import { captureException } from '@/services/crashReporting';
import { deleteOpenedFiles } from '@/services/fileSystem';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { PERSONAL_KEYS } from '@/services/storage/personalKeys';

/** What the key-value store holds of the phone. Everything else in it goes with the customer. */
const KEYS_OF_THE_PHONE: readonly string[] = [
  // The stored state, which the store empties itself
  'persist:root',
  STORAGE_KEYS.APP_COUNTRY,
  STORAGE_KEYS.APP_LANGUAGE,
  'deviceUniqueId',
  'lastTappedMessage',
  'attributionDeviceId',
  'ovraAppVersion',
  'webViewUrls',
  STORAGE_KEYS.SHOW_ATT_PROMPT,
  STORAGE_KEYS.INAPPUPDATE_DISMISSED_AT_DETAILS,
  'storeRatingRateUsBtnClickedOn',
  'storeRatingFlowFinishedSuccessfullyOn',
  // Who was invited may sign up later.
  STORAGE_KEYS.DEEPLINK_INVITE_REFERRER_CODE,
  STORAGE_KEYS.DEEPLINK_INVITE_REFERRER_PRODUCT,
  // Whoever comes back and pays again must not pay twice. It doesn't tell who sent what.
  STORAGE_KEYS.UNANSWERED_CHANGES,
  // Goes together with the key that it belongs to.
  STORAGE_KEYS.BIOMETRIC_PUB_KEY,
  STORAGE_KEYS.ANALYTICS_BIOMETRICS_STATUS,

  // Which introductions and announcements were shown on it
  STORAGE_KEYS.ANNOUNCEMENT_ID,
  STORAGE_KEYS.PUSH_ANNOUNCEMENT_BANNER_DISMISSED,
  STORAGE_KEYS.LOCAL_STORAGE_DISCOVER_SCREEN_TAG,
  STORAGE_KEYS.SMART_ORDER_VISITED,
  STORAGE_KEYS.UCITS_INTRO_VISITED,
  STORAGE_KEYS.PRODUCT_INFO_POPUP_SHOWN,
  STORAGE_KEYS.OPTION_KYC_PRE_SCREEN_SEEN,
  STORAGE_KEYS.ODD_LOTS_INTRO_MODAL_SHOWN,
  STORAGE_KEYS.PENNY_ORDER_FEE_MODAL_COUNT,
  STORAGE_KEYS.LEARN_MORE_ORDER_TYPE_COACHMARK_SHOWN,
  STORAGE_KEYS.SET_MP_NEW_CATEGORY_COACHMARK_SHOWN,
  STORAGE_KEYS.ONE_OVRA_PRICING_TOOLTIP_SEEN,
  STORAGE_KEYS.FUNDS_TRANSFER_CSAT_POLL_SEEN,
  STORAGE_KEYS.TOP_UP_CSAT_POLL_SEEN,
  STORAGE_KEYS.PORTFOLIO_CARDS_MANAGE_MENU_SEEN,
  STORAGE_KEYS.HAS_SEEN_PERF_SCREEN,
  STORAGE_KEYS.HAS_SEEN_CUSTOM_BUNDLE_INTRO_SHEET,
  STORAGE_KEYS.HAS_SEEN_INTEREST_INCOME_INTRO,
  STORAGE_KEYS.HAS_SEEN_BANK_VERIFIED_COACHMARK,
  STORAGE_KEYS.SHOW_BANK_DETAIL_DELETE_ANIMATION,
  STORAGE_KEYS.SHOW_TPA_ITEM_DELETE_ANIMATION,
  STORAGE_KEYS.INVESTMENT_LINE_TOGGLE_STATUS,

  // Of whoever tests the app
  AB_TEST_VALUES,
  STORAGE_KEYS.ENABLE_SENTRY_IN_DEBUG,
  STORAGE_KEYS.SHOW_DEV_BUTTON,
];

function deleteValues() {
  keyValueStorage.keepOnly(KEYS_OF_THE_PHONE);
  // The next customer may not have seen them.
  keyValueStorage.setBoolean(STORAGE_KEYS.KIDS_INTRO_SEEN, false);
  keyValueStorage.setBoolean(STORAGE_KEYS.HKEX_INTRO_SEEN, false);
}

/** The key that the customer logs in with by face or finger. */
async function deleteDeviceKey() {
  const { keysExist } = await BiometricsService.biometricKeysExist();
  if (keysExist) await BiometricsService.deleteKeys();
}

/** A step that fails is reported and keeps none of the others from running. Answers whether it worked. */
export async function attempt(step: () => unknown) {
  try {
    await step();
    return true;
  } catch (error) {
    captureException(error, undefined, { name: 'Logout' });
    return false;
  }
}

const run = async (...steps: (() => unknown)[]) =>
  (await Promise.all(steps.map(attempt))).every(Boolean);

/**
 * Whatever a customer who leaves has on the phone beside the stored state. The small values and the files are gone at
 * once. Answers whether everything is.
 */
export const deleteStoredCustomerData = () => run(deleteValues, deleteOpenedFiles, deleteDeviceKey);

/** The part of it that a browser's other tabs don't see: in those, somebody else may be logged in by now. */
export const deleteTabData = () =>
  run(() => PERSONAL_KEYS.forEach(keyValueStorage.delete), deleteOpenedFiles);
