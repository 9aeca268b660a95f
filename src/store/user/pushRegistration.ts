import { Platform } from 'react-native';

import { apiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { UserFlags } from '@/constants/flags';
import { push } from '@/platform/push';
import { captureMessage } from '@/services/crashReporting';
import { deviceInfo } from '@/services/device/deviceInfo';
import { getStore } from '@/store/access';

import { selectUserFlag } from './selectors';
import { setUserFlag } from './slice';

/** A build without the push service's settings fails each time. */
let isFailureKnown = false;

async function register(userId: string | undefined) {
  const store = getStore();
  const registered = selectUserFlag(store.getState(), UserFlags.FCM_REGISTERED_USER_ID);
  let token: string | undefined;
  try {
    token = await push.getToken();
  } catch (error) {
    if (!isFailureKnown) captureMessage('ERROR: failed to get FCM token', { error });
    isFailureKnown = true;
  }
  if (!userId || !token || userId === registered) return;
  store.dispatch(
    apiAction({
      method: 'POST',
      url: ApiUrls.CLIENT,
      version: 2,
      data: {
        userId,
        os: Platform.OS === 'ios' ? 'ios' : 'android',
        pushRegistrationId: token,
        id: deviceInfo.getUniqueId(),
        versionName: deviceInfo.getVersion(),
        versionCode: Number(deviceInfo.getBuildNumber()),
      },
      onSuccess: () =>
        store.dispatch(setUserFlag({ flag: UserFlags.FCM_REGISTERED_USER_ID, value: userId })),
    }),
  );
}

/** Lets the backend send push messages for this customer to this phone; once for each customer. */
export async function saveFCMTokenWithUserId(userId: string | undefined) {
  try {
    if ((await push.hasPermission()) || (await push.requestPermission())) void register(userId);
  } catch (error) {
    captureMessage('ERROR: failed to register device for notifications', { error });
  }
}
