import { isAxiosError } from 'axios';

import { client } from '@/app/request/client';
import { ApiUrls } from '@/constants/endpoints';
import { bearer } from '@/constants/headers';

/** Answers the status; nothing when no answer came. */
export async function acceptContract(accessToken: string, apiUrl: string, version: number) {
  try {
    const { status } = await client.post(
      apiUrl + ApiUrls.RESIGN_CONTRACT,
      { version },
      { headers: bearer(accessToken) },
    );
    return status;
  } catch (error) {
    return isAxiosError(error) ? error.response?.status : undefined;
  }
}
