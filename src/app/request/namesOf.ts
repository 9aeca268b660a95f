import type { InternalAxiosRequestConfig } from 'axios';

import { IDEMPOTENCY_HEADER } from '@/constants/headers';
import { digest } from '@/utils/digest';

/** By which a change is known when it is sent again: it has the same key then, or says the same. */
export function namesOf({ method, url, data, headers }: InternalAxiosRequestConfig): string[] {
  // The client has made a text of it by the time that it fails.
  const body = typeof data === 'string' ? data : JSON.stringify(data);
  const key = headers.get(IDEMPOTENCY_HEADER);
  return [digest([method, url, body]), ...(key ? [String(key)] : [])];
}
