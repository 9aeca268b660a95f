import { isAxiosError } from 'axios';

import { isStatus } from '@/constants/apiStatus';
import { bearer } from '@/constants/headers';

import type { ErrorBody } from './apiAction';
import { client } from './client';

export interface ErrorAnswer {
  status: number;
  data: Partial<ErrorBody>;
}

/** A POST whose caller judges every answer itself: the body, 401, or another error. It fails only when none came. */
export async function getMyinfo<Answer>(
  url: string,
  accessToken: string | undefined,
  body: object,
): Promise<Answer | ErrorAnswer | 401> {
  try {
    return (await client.post<Answer>(url, body, { headers: bearer(accessToken) })).data;
  } catch (error) {
    if (!isAxiosError<ErrorBody | undefined>(error) || !error.response) throw error;
    const { status, data } = error.response;
    return isStatus(status, 'UNAUTHORIZED') ? 401 : { status, data: data || {} };
  }
}
