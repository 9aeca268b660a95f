import { COUNTRIES, type Country } from './countries';

// What a build is made with. The bundler puts the values in, so each name is written out in full.

/** Store builds know production only, and none of the developer's switches. */
export const IS_BUILD_FOR_STORE = process.env.EXPO_PUBLIC_STORE_BUILD === 'true';

/** Shows the developer menu and the requests that were sent. Never in store builds. */
export const SHOW_NETWORK_CALLS =
  !IS_BUILD_FOR_STORE && process.env.EXPO_PUBLIC_SHOW_NETWORK_CALLS === 'true';

/** Where the local backend answers; without it a page asks the host that served it. */
export const API_URL = process.env.EXPO_PUBLIC_API_URL ?? '';

const regions = process.env.EXPO_PUBLIC_REGIONS?.split(',');
/** The regions that this build offers. */
export const SUPPORTED_COUNTRY_CODES: Country[] = Object.values(COUNTRIES).filter(
  (code) => regions?.includes(code) ?? true,
);

/**
 * Sent as proof of a test build to the test environments. Store builds hold none, also where the setting has one:
 * the bundler leaves it out only where the condition is written out beside it.
 */
export const UAT_TOKEN =
  process.env.EXPO_PUBLIC_STORE_BUILD === 'true' ? '' : (process.env.EXPO_PUBLIC_UAT_TOKEN ?? '');

/** Both platforms know the app by it. A test build has another one, so that a phone holds both. */
export const APP_ID =
  process.env.EXPO_PUBLIC_APP_ID ??
  (IS_BUILD_FOR_STORE ? 'com.example.ovra' : 'com.example.ovra.test');
/** The app's number in Apple's store. */
export const APP_STORE_ID = process.env.EXPO_PUBLIC_APP_STORE_ID ?? '1000000000';

export const APP_DESCRIPTOR = { name: 'ovra', displayName: 'Ovra', jsVersion: '13.8.2' } as const;

/** Marketing messages; off, nothing at all goes to their service. */
export const IS_MOENGAGE_ENABLED = process.env.EXPO_PUBLIC_MOENGAGE !== 'false';
export const BLITZLLAMA_API_KEY = process.env.EXPO_PUBLIC_BLITZLLAMA_KEY ?? '';
/** Where crash reports go; without it they stay on the phone. */
export const SENTRY_DSN = process.env.EXPO_PUBLIC_SENTRY_DSN ?? '';
/** Under which name the government's identity service knows the app, and for which purpose. */
export const MY_INFO_CLIENT_ID = process.env.EXPO_PUBLIC_MYINFO_CLIENT_ID ?? 'ovra';
export const MY_INFO_PURPOSE_ID = process.env.EXPO_PUBLIC_MYINFO_PURPOSE_ID ?? 'account-opening';
