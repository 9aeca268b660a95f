import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const TAG = 'video';

/** Holds the screen on, or lets it sleep again. Some browsers can't, and the video plays all the same. */
export function keepAwake(isNeeded: boolean) {
  const change = isNeeded ? activateKeepAwakeAsync : deactivateKeepAwake;
  change(TAG).catch(() => {});
}
