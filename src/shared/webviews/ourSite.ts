import { Platform } from 'react-native';

import { APP_BASE_URL } from '@/constants/links';
import { addParameters, isWithin } from '@/services/addresses';
import { deviceInfo } from '@/services/device/deviceInfo';

/** The services know phones only; a browser counts as Android. */
const CLIENT_OS = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';
const CLIENT_VERSION = deviceInfo.getReadableVersion();

/** Tells a page of ours which app shows it. */
export const addClientParameters = (url: string, version = CLIENT_VERSION) =>
  !url || url.includes('app_client_type')
    ? url
    : addParameters(url, `app_client_version=${version}&app_client_type=${CLIENT_OS}`);

export const isOnOurSite = (url: string) => isWithin(url, APP_BASE_URL);
