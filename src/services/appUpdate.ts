import { useEffect } from 'react';
import { Platform } from 'react-native';

import { GA_STATUS_CODES } from '@/constants/analytics';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { checkUpdate, openStorePage } from '@/platform/appUpdate';
import { inAppUpdate } from '@/platform/inAppUpdate';

import { logEvent } from './analytics/logEvent';
import { captureException } from './crashReporting';
import { deviceInfo } from './device/deviceInfo';
import { keyValueStorage } from './storage/keyValueStorage';

/** The build for which the customer has declined an update, and when. */
interface Dismissal {
  buildNumber: string;
  dismissDate?: number;
}

const { INAPPUPDATE_DISMISSED_AT_DETAILS } = STORAGE_KEYS;
const DAY = 24 * 60 * 60 * 1000;
/** Whole days that a customer who has declined is left in peace. */
const PAUSE = 14;
const DELAY = 5000;

const getBuild = () => Number(deviceInfo.getBuildNumber());

const storeDismissal = () =>
  keyValueStorage.setJSON(INAPPUPDATE_DISMISSED_AT_DETAILS, {
    buildNumber: String(getBuild()),
    dismissDate: Date.now(),
  } satisfies Dismissal);

function isDismissed(): boolean {
  const dismissal = keyValueStorage.getJSON<Dismissal>(INAPPUPDATE_DISMISSED_AT_DETAILS);
  if (!dismissal) return false;
  const build = Number(dismissal.buildNumber);
  if (Number.isNaN(build)) return true;
  const { dismissDate } = dismissal;
  const isOver = dismissDate && Math.floor((Date.now() - dismissDate) / DAY) > PAUSE;
  return build === getBuild() && !isOver;
}

const logDialog = (action: 'update' | 'close') =>
  logEvent(
    'app_update_dialog_click',
    action,
    [{ name: 'Label1', desc: GA_STATUS_CODES.SUCCESS }],
    'User dismissed in-app update prompt',
    'User dismissed in-app update prompt successfully',
  );

/** Offers an update inside the app, unless this build's was declined lately. Android only. */
export async function checkInAppUpdate() {
  if (Platform.OS !== 'android' || isDismissed()) return;
  try {
    await inAppUpdate.start();
    logDialog('update');
  } catch (error) {
    // Whatever else went wrong: the next start offers it again.
    if (!inAppUpdate.isCancelled(error)) return;
    logDialog('close');
    storeDismissal();
  }
}

/** For buttons that offer an update. */
export async function handleInAppUpdateClick() {
  try {
    await (Platform.OS === 'ios' ? openStorePage('appStore') : checkUpdate());
  } catch (error) {
    if (inAppUpdate.isCancelled(error)) storeDismissal();
    else captureException(error);
  }
}

/** Offers the update once the screen has settled. */
export function useCheckInAppUpdate() {
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const timer = setTimeout(() => void checkInAppUpdate(), DELAY);
    return () => clearTimeout(timer);
  }, []);
}
