/*
 * Gives fixed answers for packages outside React Native and Expo, and keeps no state between
 * calls.
 */
import type { Answers } from '../modules.mts';

/** What else brings native code of its own */
export function packages(): Record<string, Answers> {
  return {
    RNCSafeAreaContext: {
      // The `topInsetsChange` event in views.mts carries the same insets and frame. Change both
      // together, or an app's first layout won't fit the event that follows.
      getConstants: () => ({
        initialWindowMetrics: {
          insets: { top: 24, left: 0, bottom: 24, right: 0 },
          frame: { x: 0, y: 0, width: 412, height: 915 },
        },
      }),
    },
    RNGestureHandlerModule: { install: () => true },
    RNGoogleSignin: {
      playServicesAvailable: () => true,
      getConstants: () => ({
        SIGN_IN_CANCELLED: '12501',
        SIGN_IN_REQUIRED: '4',
        IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS',
        PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
      }),
    },
    ReactNativeBlobUtil: {
      getConstants: () => ({
        CacheDir: '/cache',
        DocumentDir: '/files',
        DownloadDir: '/downloads',
      }),
    },
  };
}
