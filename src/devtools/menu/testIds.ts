/*
 * Maps the keys that the menu's entries and switches use to their raw test names, and passes them
 * all through `addPackage`.
 */
import { addPackage } from '@/ui/testIds';

/**
 * The bottom sheet refers to the keys, so a value can change without touching it, while a renamed
 * key has to be renamed there too.
 */
export const devMenuTestIDs = addPackage({
  NETWORK_LOGGING: 'network_logging',
  RESOURCE_VIEW: 'resource_view',
  CHANGE_ENVIRONMENT: 'change_environment',
  CHANGE_UAT_TOKEN: 'change_uat_token',
  CLEAR_ALL_DATA: 'clear_all_data',
  LOGOUT: 'logout',
  ONBOARDING: 'onboarding',
  UAT_LOGIN: 'uat_login',
  A_B_TESTING: 'a_b_testing',
  COMPONENT_CATALOGUE: 'component_catalogue',
  SENT_CODES: 'sent_codes',
  DUMMY_TICKS: 'dummy_ticks',
  DEEPLINK_INPUT_BOX: 'deeplink_input_box',
  DISABLE_TRADE_ACCOUNT_CREATION: 'disable_trade_account_creation',
  SHOW_DEV_LOGS: 'show_dev_logs',
  ENABLE_SENTRY_IN_DEV: 'enable_sentry_in_dev',
  ENABLE_FLOATING_BTN: 'enable_floating_btn',
  DEEPLINK: 'deeplink',
});
