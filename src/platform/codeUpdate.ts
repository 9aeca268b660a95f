import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, type Manifest } from 'expo-updates';

import type { InstallCodeUpdate } from './codeUpdate.types';
import { crashReporter } from './crashReporter';
import { restartApp } from './restart';

/** In milliseconds after the start. Later, the customer may be typing. */
const LATEST_RESTART = 3000;

/** Whoever publishes an update says so with `extra: { isRequired: true }` in the app's configuration. */
const isRequired = (manifest?: Manifest) =>
  manifest !== undefined &&
  'extra' in manifest &&
  manifest.extra?.expoClient?.extra?.isRequired === true;

async function install(progress: Parameters<InstallCodeUpdate>[0]) {
  const start = Date.now();
  progress.setIsCodePushChecking(true);
  try {
    const { isAvailable, isRollBackToEmbedded, manifest } = await checkForUpdateAsync();
    const isWanted = isRequired(manifest) && Date.now() - start < LATEST_RESTART;
    progress.setIsMandatoryUpdate(isWanted);
    progress.setIsCodePushChecked(true);
    if (isAvailable || isRollBackToEmbedded) {
      const { isNew } = await fetchUpdateAsync();
      if (isWanted && isNew) return await restartApp();
    }
  } catch (error) {
    crashReporter.record({ kind: 'exception', level: 'error', text: String(error) });
  }
  progress.setIsMandatoryUpdate(false);
  progress.setIsCodePushChecking(false);
}

export const installCodeUpdate: InstallCodeUpdate | undefined = isEnabled ? install : undefined;
