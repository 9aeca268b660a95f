import { AxiosError, AxiosHeaders } from 'axios';

import type { Failure } from './apiAction';

/** For an answer that says no although its status says yes. */
export function toRefusal(data: { message: string }): Failure {
  const config = { headers: new AxiosHeaders() };
  const response = { status: 200, statusText: 'OK', headers: {}, config, data };
  return new AxiosError(data.message, undefined, config, undefined, response) as Failure;
}
