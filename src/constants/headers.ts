/** The client headers, sent with every call to the backend. */
export const clientHeaderKeys = {
  TYPE: 'X-SV-Client-Type',
  VERSION: 'X-SV-Client-Version',
  JS_VERSION: 'X-SV-Client-JS-Version',
  ID: 'X-SV-Client-Id',
  INFO: 'X-SV-Client-Info',
} as const;

/** The screen from which a request was sent, by its name in analytics. */
export const sourcePageHeaderKey = 'X-Source-Page';

/** The phone's clock at the moment of sending, in milliseconds. */
export const TIME_STAMP_HEADER = 'x-client-timestamp';
/** The moment that a signature covers travels in the same header. @alias */
export const timestampHeaderKey = TIME_STAMP_HEADER;

/** The region that the app shows, with each step of a login or sign-up: it has customers of its own. */
export const regionHeaderKey = 'X-SV-Region';

/** A captcha that the customer solved, for the request that was refused without one. */
export const CAPTCHA_HEADER_NAME = 'X-Captcha-Response';
/** The captcha that runs unseen at sign-up, and what it was made for. */
export const CAPTCHA_TOKEN_HEADER = 'Captcha-Token';
export const CAPTCHA_ACTION_HEADER = 'Captcha-Action-Name';

/** Proof of a withdrawal: a one-time code … */
export const otpHeaderKey = 'X-OTP';
/** "SMS", "CALL" or "BIOMETRIC". */
export const otpModeHeaderKey = 'X-OTP-Mode';
/** … or a signature of the phone. */
export const credentialHeaderKey = 'X-Credential-Id';
export const signatureHeaderKey = 'X-Signature';

/** Whose request it is. */
export const bearer = (accessToken = '') => ({ Authorization: `Bearer ${accessToken}` });

/** Tells a new request from one that the network stack has sent a second time. */
export const IDEMPOTENCY_HEADER = 'Idempotency-Key';

/** Opens the test environments to test builds. Goes to our own hosts only. */
export const uatTokenHeaderKey = 'X-Custom-PSK';
