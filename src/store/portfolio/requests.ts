import { isAxiosError } from 'axios';

import { client } from '@/app/request/client';
import { getApiUrl } from '@/app/request/urls/selectors';
import { API_STATUS, isStatus } from '@/constants/apiStatus';
import { ApiUrls } from '@/constants/endpoints';
import { bearer } from '@/constants/headers';
import { getStore } from '@/store/access';
import { getAccessToken } from '@/store/user/selectors';
import { fillTemplate } from '@/utils/fillTemplate';

import type { CompositionRow, PortfolioChange } from './records';

// Direct calls, for screens that read the answer themselves.

/**
 * Changes a portfolio, at its full address. Answers also what the server said against it, and "401" alone where
 * the session is over; it fails only when no answer came.
 */
export async function updatePortfolioVarChosen(
  accessToken: string,
  url: string,
  data: PortfolioChange,
  headers?: Record<string, string>,
) {
  try {
    return await client.patch<{ message?: string } | undefined>(url, data, {
      headers: { ...headers, ...bearer(accessToken) },
    });
  } catch (error) {
    const response = isAxiosError<{ message?: string } | undefined>(error) && error.response;
    if (!response) throw error;
    return isStatus(response.status, 'UNAUTHORIZED') ? API_STATUS.UNAUTHORIZED : response;
  }
}

/** What a portfolio consisted of on a day. */
export async function getCompositionHistory(portfolioId: number | string, date: string) {
  const state = getStore().getState();
  const url = getApiUrl(state) + fillTemplate(ApiUrls.COMPOSITION_HISTORY, { portfolioId });
  const { data } = await client.get<{ composition: CompositionRow[] }>(url, {
    headers: bearer(getAccessToken(state)),
    params: { date },
  });
  return data;
}
