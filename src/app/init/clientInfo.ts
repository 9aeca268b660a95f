import { apiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { logEventAppsflyer } from '@/services/analytics/logEvent';
import { captureException, captureMessage } from '@/services/crashReporting';
import type { ClientInfo } from '@/services/device/clientInfoSlice';
import { deviceInfo } from '@/services/device/deviceInfo';
import { MoEngageService } from '@/services/engagement';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import type { AppThunk } from '@/store/types';
import { setClientInfoFetchCompleted } from '@/store/ui/slice';
import { assertAnswer } from '@/utils/assertAnswer';

const WEB_VIEW_URLS = 'webViewUrls';
const APP_VERSION = 'ovraAppVersion';

/** Addresses that were stored before mean that the app was here before. */
async function noteLaunch({ webViewUrls, currentContractVersion }: ClientInfo) {
  if (!webViewUrls) {
    captureMessage('Login module: webViewUrls not found');
    return;
  }
  const { contractUrls, webenForm } = webViewUrls;
  if (await keyValueStorage.getItem(WEB_VIEW_URLS)) {
    const version = deviceInfo.getReadableVersion();
    const former = await keyValueStorage.getItem(APP_VERSION);
    if (former && former !== version) MoEngageService.appUpdated();
    await keyValueStorage.setItem(APP_VERSION, version);
  } else {
    logEventAppsflyer(
      'first_open',
      'first_open',
      [],
      'App first launch',
      'App first launched successfully',
    );
    MoEngageService.appInstalled();
  }
  await keyValueStorage.setItem(
    WEB_VIEW_URLS,
    JSON.stringify({ contractUrls, webenForm, currentContractVersion }),
  );
}

export const getClientInfo =
  (onClientInfo?: (info: ClientInfo) => void): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<ClientInfo>({
        url: ApiUrls.CLIENT_INFO,
        handleAuthorization: false,
        onSuccess: (info) => {
          assertAnswer(info);
          onClientInfo?.(info);
          noteLaunch(info).catch((error: unknown) => captureException(error));
        },
        onFailure: () => dispatch(setClientInfoFetchCompleted()),
      }),
    );
  };
