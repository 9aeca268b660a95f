import { isStatus } from '@/constants/apiStatus';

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
