/*
 * Asks the server what a portfolio was made up of on one date. The address and the access token
 * come from the same reading of the global store, so callers pass no state; a failed request
 * rejects to the caller, and nothing is stored.
 */
import { client } from '@/app/request/client';
import { getApiUrl } from '@/app/request/urls/selectors';
import { ApiUrls } from '@/constants/endpoints';
import { bearer } from '@/constants/headers';
import { getStore } from '@/store/access';
import { getAccessToken } from '@/store/user/selectors';
import { fillTemplate } from '@/utils/fillTemplate';

import type { CompositionRow } from './records';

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
