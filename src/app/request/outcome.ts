import { AxiosError } from 'axios';

import { API_STATUS, isStatus } from '@/constants/apiStatus';
import { signatureHeaderKey } from '@/constants/headers';
import { assertAnswer } from '@/utils/assertAnswer';

import type { Failure } from './apiAction';
import { isCodeRefusal } from './isCodeRefusal';

// What an answer to a change proves. Only the service's own words are a refusal: a gateway that gave up on it knows as
// little as the app.

/** A wrong code, password or signature may be answered with 401 too, and leaves the session alone. */
export function isSessionOver(failure?: Failure) {
  if (!failure || !isStatus(failure.response?.status, 'UNAUTHORIZED')) return false;
  const code = Number(failure.response?.data?.code);
  if (code === API_STATUS.TOKEN_VALIDATION_FAILED)
    return !failure.config?.headers.has(signatureHeaderKey);
  return code !== API_STATUS.INVALID_CREDENTIALS && !isCodeRefusal(failure);
}

/** Whether it was turned away before anybody looked at what it asks for, as when the session has ended. */
export function isTurnedAway(failure: Failure) {
  const status = failure.response?.status;
  return (
    isSessionOver(failure) ||
    isStatus(status, 'TOO_EARLY') ||
    isStatus(status, 'TOO_MANY_REQUEST') ||
    status === API_STATUS.INVOKE_CAPTCHA_FLOW
  );
}

const hasGivenUp = (status: number) => status >= 500 || isStatus(status, 'REQUEST_TIMEOUT');

/**
 * Whether the customer must be told that a request which failed may have been carried out all the same. A failure that
 * wasn't handed on proves nothing either.
 */
export function isUnknown(failure?: Failure) {
  if (!failure?.response) return true;
  const { status, data } = failure.response;
  if (hasGivenUp(status)) return true;
  // The page of a proxy has neither.
  const hasReason = Boolean(data?.message || data?.code);
  return status >= 400 && !hasReason && !isTurnedAway(failure);
}

/** With the status that is meant: an answer whose own says yes may name another one as its code. */
export function unwrap(failure: Failure) {
  const { message, config, response } = failure;
  const code = Number(response?.data?.code);
  if (!response || !isStatus(response.status, 'STATUS_OK') || !(code >= 400 && code < 600))
    return failure;
  const meant = { ...response, status: code };
  return new AxiosError(message, undefined, config, undefined, meant) as Failure;
}

/** Whether it proves that nothing was done: whoever sends the same again then asks for another one. */
export function isClearRefusal(failure: Failure) {
  const { status = 0, data } = failure.response ?? {};
  // What says yes otherwise was read, and its own words say no.
  if (isStatus(status, 'STATUS_OK')) return true;
  return status >= 400 && Boolean(data?.code) && !hasGivenUp(status) && !isTurnedAway(failure);
}

export interface Judgement<Answer> {
  /** What the answer has only if the change was made, such as an id. Without it the outcome is unknown. */
  provenBy?: (this: void, answer: Answer) => unknown;
  /** The reason in an answer that says no in a way of its own, although its status says yes. */
  refusedBy?: (this: void, answer: Answer) => { message: string } | undefined;
}

/** Proves a change whose answer only has `data`, or a code of no success, if something went wrong. */
export const isSilent = (answer?: { code?: unknown; data?: unknown } | null) =>
  !answer?.data && Number(answer?.code ?? 0) < 300;

type Verdict = { code: number | string; message: string };
const isVerdict = (part: unknown): part is Verdict =>
  typeof part === 'object' &&
  part !== null &&
  'code' in part &&
  'message' in part &&
  Boolean(part.message);

/**
 * The reason in an answer that says no although its status says yes: a code beside a message, also in an envelope. 0
 * and 2xx are codes of successes. Throws if it isn't clear what the answer says.
 */
export function findRefusal<Answer>(answer: Answer, { provenBy, refusedBy }: Judgement<Answer>) {
  const verdict = [answer, (answer as { data?: unknown } | null)?.data].find(isVerdict);
  const code = Number(verdict?.code ?? 0);
  if (code >= 300) return verdict;
  const refusal = refusedBy?.(answer);
  if (refusal) return refusal;
  assertAnswer(provenBy ? provenBy(answer) : !Number.isNaN(code));
  return undefined;
}
