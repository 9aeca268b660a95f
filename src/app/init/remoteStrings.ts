import { client } from '@/app/request/client';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { URLS_KEYS } from '@/constants/urlKeys';
import { selectAppLocale, selectLocaleCode } from '@/localisation/store/selectors';
import type { AppThunk } from '@/store/types';
import { setOTAEtag, setStringOTA, setUploadOTAStringCall, type UiState } from '@/store/ui/slice';
import { assertAnswer } from '@/utils/assertAnswer';

/** Texts that were changed since this version of the app was built. */
export const fetchRemoteStrings = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const url = getURLsBasedOnCountryAndLanguage(getState(), URLS_KEYS.OTA_API_GET_MAIN);
  const { appCountry: region, appLanguage: language } = selectAppLocale(getState());
  const locale = selectLocaleCode(getState());
  const isOfOtherLocale = () => selectLocaleCode(getState()) !== locale;
  // "Nothing changed" helps only those who still hold the texts.
  const { stringOTA, otaEtag } = getState().uiReducer;
  const hasStrings = Object.keys(stringOTA).length > 0;
  try {
    const { status, data, headers } = await client.get<UiState['stringOTA']>(url ?? '', {
      params: { region, language },
      headers: hasStrings && otaEtag ? { 'If-None-Match': otaEtag } : {},
      validateStatus: (code) => (code >= 200 && code < 300) || code === 304 || code === 404,
    });
    if (isOfOtherLocale()) return;
    if (status === 200) {
      assertAnswer(data);
      dispatch(setStringOTA(data));
      dispatch(setOTAEtag(String(headers.etag ?? '')));
    } else if (status === 404) {
      dispatch(setStringOTA({}));
      dispatch(setUploadOTAStringCall(true));
    }
  } catch {
    if (!isOfOtherLocale()) dispatch(setStringOTA({}));
  }
};
