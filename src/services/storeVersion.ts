import axios from 'axios';
import { Linking, Platform } from 'react-native';

import { IS_BUILD_FOR_STORE } from '@/constants/build';
import type { Country } from '@/constants/countries';
import { LOCAL_HOST } from '@/constants/links';

import { captureException } from './crashReporting';
import { deviceInfo } from './device/deviceInfo';
import { openURL } from './openURL';
import { isSecondVersionNewer } from './versions';

/** What Apple's store answers; test builds ask the local backend. */
const LOOKUP_URL = IS_BUILD_FOR_STORE ? 'https://itunes.apple.com' : `${LOCAL_HOST}/web`;
const STORE_PAGE = 'apps.apple.com/app/id';

const DAY = 24 * 60 * 60 * 1000;
/** A release reaches all phones within two days; nobody is sent to a store that doesn't show it yet. */
const SPREADING = 2;

interface Lookup {
  resultCount: number;
  results: { version: string; trackId: number; currentVersionReleaseDate: string }[];
}

/** The version of the app that Apple's store offers. */
class Service {
  // A client of its own: the store gets none of the headers that the backend gets.
  readonly client = axios.create({
    baseURL: LOOKUP_URL,
    timeout: 10_000,
    headers: {
      'Cache-Control': 'no-cache',
      'Content-Type': 'application/json',
      Accept: 'application/json',
    },
  });

  /** Nothing when the store can't tell. */
  async checkIOSVersion(country: Country) {
    try {
      const { data } = await this.client.get<Lookup>('/lookup', {
        params: { bundleId: deviceInfo.getBundleId(), country },
      });
      const [result] = data.results;
      if (data.resultCount !== 1 || !result) return undefined;
      const { version: storeVersion, trackId: appId, currentVersionReleaseDate } = result;
      const currentVersion = deviceInfo.getVersion();
      const age = Math.floor((Date.now() - Date.parse(currentVersionReleaseDate)) / DAY);
      return {
        updateAvailable: isSecondVersionNewer(currentVersion, storeVersion) && age > SPREADING,
        storeVersion,
        appId,
        currentVersion,
      };
    } catch (error) {
      // Status 0 is a request that the phone has broken off.
      if (!(axios.isAxiosError(error) && error.response?.status === 0))
        captureException(error, undefined, { level: 'info' });
      return undefined;
    }
  }

  /** In the store's app where there is one, else on its web page. */
  async openAppStore(appId: number | string) {
    const app = `itms-apps://${STORE_PAGE}${appId}`;
    const hasStore = Platform.OS === 'ios' && (await Linking.canOpenURL(app).catch(() => false));
    await (hasStore ? Linking.openURL(app) : openURL(`https://${STORE_PAGE}${appId}`));
  }
}

export const Siren = new Service();
