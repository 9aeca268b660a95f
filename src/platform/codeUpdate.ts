import { checkForUpdateAsync, fetchUpdateAsync, isEnabled } from 'expo-updates';

import type { InstallCodeUpdate } from './codeUpdate.types';
import { crashReporter } from './crashReporter';
import { restartApp } from './restart';

/** Whoever publishes an update says so with `extra: { isRequired: true }` in the app's configuration. */
async function isRequired() {
  const { manifest } = await checkForUpdateAsync();
  const extra = manifest && 'extra' in manifest ? manifest.extra : undefined;
  return extra?.expoClient?.extra?.isRequired === true;
}

async function install(progress: Parameters<InstallCodeUpdate>[0]) {
  progress.setIsCodePushChecking(true);
  try {
    const isWanted = await isRequired();
    progress.setIsMandatoryUpdate(isWanted);
    progress.setIsCodePushChecked(true);
    if (isWanted) {
      await fetchUpdateAsync();
      await restartApp();
    }
  } catch (error) {
    crashReporter.record({ kind: 'exception', level: 'error', text: String(error) });
    progress.setIsMandatoryUpdate(false);
  }
  progress.setIsCodePushChecking(false);
}

export const installCodeUpdate: InstallCodeUpdate | undefined = isEnabled ? install : undefined;
