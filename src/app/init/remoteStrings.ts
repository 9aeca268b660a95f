import { client } from '@/app/request/client';
import { getBaseWebURL } from '@/app/request/urls/selectors';
import { URLS_KEYS } from '@/constants/urlKeys';
import type { AppThunk } from '@/store/types';
import { setOTAEtag, setStringOTA, setUploadOTAStringCall, type UiState } from '@/store/ui/slice';
import { assertAnswer } from '@/utils/assertAnswer';

/** Texts that were changed since this version of the app was built. */
export const fetchRemoteStrings =
  (params: Record<string, string>, etag = ''): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const url = getBaseWebURL(getState(), URLS_KEYS.OTA_API_GET_MAIN);
    // "Nothing changed" helps only those who still hold the texts.
    const hasStrings = Object.keys(getState().uiReducer.stringOTA).length > 0;
    try {
      const { status, data, headers } = await client.get<UiState['stringOTA']>(url ?? '', {
        params,
        headers: hasStrings && etag ? { 'If-None-Match': etag } : {},
        validateStatus: (code) => (code >= 200 && code < 300) || code === 304 || code === 404,
      });
      if (status === 200) {
        assertAnswer(data);
        dispatch(setStringOTA(data));
        dispatch(setOTAEtag(String(headers.etag ?? '')));
      } else if (status === 404) {
        dispatch(setStringOTA({}));
        dispatch(setUploadOTAStringCall(true));
      }
    } catch {
      dispatch(setStringOTA({}));
    }
  };
