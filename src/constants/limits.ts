// Times are in milliseconds where nothing else is said.

/** Until a request counts as failed. */
export const API_REQUEST_TIMEOUT = 30_000;

/** The calls that the start waits for fail sooner. */
export const STARTUP_REQUEST_TIMEOUT = 15_000;

/** How long a loaded answer is good enough. */
export const API_CACHE_TIME = 600_000;

/** A loader that nobody hides goes away after this time. */
export const LOADER_TIMEOUT = { INLINE: 30_000, BY_ID: 10_000 } as const;

/** How long a first press of the back button counts. */
export const EXIT_HANDLER_TIMEOUT = 2_000;

/** @public */
export const APP_INACTIVITY_TIME = 300_000;

/** How long a success screen stays before it moves on by itself: time to read it twice. */
export const TIMEOUT_DURATION = {
  CONFIRM_DEPOSIT_SUCCESS_SCREEN: 20_000,
  FUND_WITHDRAWAL_SUCCESS_SCREEN: 20_000,
} as const;

export const BANNER_DURATION = 3_000;
export const ERROR_VIBRATION_TIME = 1_000;

/** Digits of a one-time code, and of one from an authenticator app. */
export const OTP_LENGTH = 4;
/** Seconds until a new code may be asked for, unless the server says otherwise. */
export const OTP_RESEND_SECONDS = 30;

/** Bytes; the screens announce it as 30MB. */
export const MAX_FILE_SIZE = 31_457_280;

/** Without the country's prefix. */
export const MIN_MOBILE_NUMBER_DIGITS = 6;
export const MAX_MOBILE_NUMBER_DIGITS = 15;

export const MIN_ALLOWED_DOB = '01/01/1900';

/** In US dollars. The limit on day trades doesn't hold for accounts with US holdings worth so much. */
export const PDT_USD_HOLDING_THRESHOLD = 25_000;

export const MAX_WATCHLISTS_LIMIT = 10;
export const MAX_WATCHLIST_NAME_LENGTH = 20;

/** Letters of a story's title under its circle. */
export const STORY_NAME_LENGTH_LIMIT = 12;
