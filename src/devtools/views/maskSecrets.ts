/*
 * Replaces secret values with a mask in headers, nested data and addresses, and returns new values
 * without changing what it was given.
 */
import {
  CAPTCHA_HEADER_NAME,
  CAPTCHA_TOKEN_HEADER,
  otpHeaderKey,
  signatureHeaderKey,
  uatTokenHeaderKey,
} from '@/constants/headers';

const MASK = '•••';

/**
 * Lower-cased here and again at the lookup, since header names ignore case.
 */
const HEADERS = [
  'Authorization',
  uatTokenHeaderKey,
  CAPTCHA_HEADER_NAME,
  CAPTCHA_TOKEN_HEADER,
  otpHeaderKey,
  signatureHeaderKey,
].map((name) => name.toLowerCase());

/** "access_token" and "emailToken" as well as "token"; both codes of an authenticator, and the picture that makes them. */
const FIELDS =
  /^(.*(password|token|secret|signature)|otp|codeVerifier|(previous|current)Code|qrCodeUri)$/i;

/**
 * Zero and false count as values, so they are masked too.
 */
const isEmpty = (value: unknown) => value === undefined || value === null || value === '';

export const maskHeaders = (headers: object): Record<string, string> =>
  Object.fromEntries(
    Object.entries(headers)
      .filter(([, value]) => !isEmpty(value))
      .map(([name, value]) => [name, HEADERS.includes(name.toLowerCase()) ? MASK : String(value)]),
  );

/** However deep they lie. */
export function maskFields(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(maskFields);
  // Plain values end the recursion; only a field's name can mark its value as secret.
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [
      name,
      FIELDS.test(name) && !isEmpty(inner) ? MASK : maskFields(inner),
    ]),
  );
}

/**
 * `?token=abc&page=2` becomes `?token=•••&page=2`.
 */
export const maskAddress = (url: string) =>
  url.replace(/([?&])([^=&#]+)=([^&#]+)/g, (all, sign: string, name: string) =>
    FIELDS.test(name) ? `${sign}${name}=${MASK}` : all,
  );
