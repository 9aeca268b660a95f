import { API_STATUS, isStatus } from '@/constants/apiStatus';

import type { Failure } from './apiAction';

/**
 * Whether a request that failed may have been carried out all the same. Only the service's own answer is a refusal:
 * a gateway that gave up on it knows as little as the app. A failure that wasn't handed on proves nothing either.
 */
export function isUnknown(failure?: Failure) {
  const status = failure?.response?.status;
  return (
    status === undefined || isStatus(status, 'BAD_GATEWAY') || isStatus(status, 'SERVER_TIMEOUT')
  );
}

/**
 * Whether it was refused before anybody looked at what it asks for, as when the session has ended. Sent again after a
 * lost answer, such a request tells nothing about what became of the first.
 */
export function isTurnedAway({ response }: Failure) {
  const status = response?.status;
  return (
    isStatus(status, 'UNAUTHORIZED') ||
    isStatus(status, 'TOO_MANY_REQUEST') ||
    status === API_STATUS.INVOKE_CAPTCHA_FLOW ||
    Number(status) >= 500
  );
}
