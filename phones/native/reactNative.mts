/*
 * Answers for React Native's own modules with the fixed state of one phone; the platform only
 * chooses some of its constants. Some answers are returned, some go to a callback during the call,
 * and scripts' idle work and microtasks run afterwards through the device. An exception that
 * scripts report ends up among the device's faults.
 */
import type { Device } from '../device.mts';
import type { Answers } from '../modules.mts';

/**
 * The numbers belong together: 420 dpi over Android's base of 160 gives the scale 2.625. Width and
 * height are also written out in views.mts and packages.mts.
 */
const size = { width: 412, height: 915, scale: 2.625, fontScale: 1, densityDpi: 420 };

const IPHONE = { osVersion: '18.1', systemName: 'iOS', interfaceIdiom: 'phone' };
const ANDROID = { Version: 35, Release: '15', Manufacturer: 'Google', uiMode: 'normal' };

interface Exception {
  message: string;
  stack: { methodName: string; lineNumber: number }[];
}

/** React Native's own modules */
export function reactNative(device: Device): Record<string, Answers> {
  const { platform, faults, enter, later, engine } = device;
  const reportException = ({ message, stack }: Exception) => {
    const frames = stack.map((frame) => `\n    at ${frame.methodName} (line ${frame.lineNumber})`);
    faults.add(`Reported to the phone: ${message}${frames.join('')}`);
  };
  // Serves under both the Android and the iOS name. Null tells the app that no link opened it.
  const linking = { getInitialURL: () => null };
  return {
    AccessibilityInfo: {
      isTouchExplorationEnabled: (done: (isOn: boolean) => void) => done(false),
    },
    Appearance: { getColorScheme: () => 'light' },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      // Calls back before the call itself returns, unlike what goes through `later`.
      getCurrentAppState: (done: (state: object) => void) => done({ app_state: 'active' }),
    },
    DeviceInfo: {
      getConstants: () => ({ Dimensions: { window: size, screen: size }, isEdgeToEdge: true }),
    },
    ExceptionsManager: { reportException },
    I18nManager: {
      getConstants: () => ({
        isRTL: false,
        doLeftAndRightSwapInRTL: true,
        localeIdentifier: 'en_SG',
      }),
    },
    ImageLoader: {
      // Whatever image is asked for, it measures 320 by 160.
      getSize: () => engine.object({ width: 320, height: 160 }),
    },
    IntentAndroid: linking,
    LinkingManager: linking,
    NativeIdleCallbacksCxx: {
      // The time left stays at 40 however long the work takes, so a loop that checks it between
      // steps isn't stopped by it.
      requestIdleCallback: (run: (deadline: object) => void) =>
        later(() => run({ didTimeout: false, timeRemaining: () => 40 })),
    },
    NativeMicrotasksCxx: {
      // The host's queue sets the turn, and `enter` then runs the function, as it does for the
      // event handler in views.mts.
      queueMicrotask: (run: () => void) => queueMicrotask(() => enter(run)),
    },
    NativePerformanceCxx: { now: () => performance.now() },
    PlatformConstants: {
      getConstants: () => ({
        isTesting: false,
        reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
        ...(platform === 'ios' ? IPHONE : ANDROID),
      }),
    },
    SettingsManager: {
      getConstants: () => ({ settings: { AppleLocale: 'en_SG', AppleLanguages: ['en-SG'] } }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 'black' }) },
  };
}
