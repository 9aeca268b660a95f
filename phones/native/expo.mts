/*
 * Builds the `expo` object through which scripts reach native modules, and the fixed answers for
 * many of them. A module is made when it is first looked up by name, from its declaration and its
 * answers, on top of an event emitter, and is then kept. Listeners live beside the emitters in one
 * WeakMap, and declared classes without an answer get a generated class. Storage and network build
 * their own classes on the shared base from here.
 */
import { createHash, randomBytes, randomUUID } from 'node:crypto';

import type { Declaration } from '../declarations.mts';
import type { Device } from '../device.mts';
import { type Answers, createModule } from '../modules.mts';

type Listener = (...args: unknown[]) => void;
/**
 * Keyed by the emitter, so listeners go when it goes, and no field for them shows on the objects
 * that scripts see.
 */
const listenersOf = new WeakMap<object, Map<string, Set<Listener>>>();

class EventEmitter {
  /**
   * Makes what is missing on the way, so callers get a set even for an event nobody has asked
   * about.
   */
  private listeners(event: string) {
    const own = listenersOf.get(this) ?? new Map<string, Set<Listener>>();
    listenersOf.set(this, own);
    const found = own.get(event) ?? new Set();
    own.set(event, found);
    return found;
  }
  /**
   * The set keeps the same function once however often it is added, so a single `remove` takes it
   * away altogether.
   */
  addListener(event: string, listener: Listener) {
    this.listeners(event).add(listener);
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners(event).delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners(event).clear();
  }
  emit(event: string, ...args: unknown[]) {
    // The set is read while listeners run: one added meanwhile for this event is still called in
    // this round, and one removed before its turn is skipped.
    for (const listener of this.listeners(event)) listener.apply(this, args);
  }
  listenerCount(event: string) {
    return this.listeners(event).size;
  }
}
class NativeModule extends EventEmitter {}
export class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** `globalThis.expo`, through which Expo's packages reach their native modules */
export function createExpo(
  device: Device,
  declarations: Map<string, Declaration>,
  answers: Record<string, Answers>,
) {
  const core = declarations.get('CoreModule');
  if (!core) throw new Error('Expo’s core isn’t there');
  /** A class whose objects have what is declared, and answer nothing yet */
  const toClass = ([name, declaration]: [string, Declaration]) => {
    // A fresh class for each declaration, because `createModule` writes the declared functions
    // onto the prototype. On `SharedObject` itself, the functions of all classes would mix.
    class Shared extends SharedObject {}
    createModule(device, name, declaration, {}, Shared.prototype);
    return [name, Shared] as const;
  };
  const modules = new Map<string, Answers>();
  const find = (name: string) => {
    const declaration = declarations.get(name);
    // An undeclared name gives undefined. A known one gives the same object again, so listeners
    // added through one look-up are there at the next.
    if (!declaration || modules.has(name)) return modules.get(name);
    // Answers are spread last, so a class written by hand takes the place of the generated one
    // with the same name.
    const own = { ...Object.fromEntries([...declaration.classes].map(toClass)), ...answers[name] };
    // The emitter is the target, so `addListener` and the like are found on it and aren't reported
    // as undeclared.
    const target = Object.assign(new NativeModule(), { __expo_module_name__: name });
    const module = createModule(device, name, declaration, own, target);
    modules.set(name, module);
    return module;
  };
  // Describes a view the way React Native registers it: a prop `source` becomes `source: true`,
  // and an event `onLoad` becomes `topLoad: { registrationName: 'onLoad' }`.
  const getViewConfig = (name: string, view?: string) => {
    const views = declarations.get(name)?.views;
    // A view that isn't found by its name falls back to the first one declared. A module without
    // views gives undefined.
    const found = views?.get(view ?? '') ?? views?.values().next().value;
    return (
      found && {
        validAttributes: Object.fromEntries(found.props.map((prop) => [prop, true])),
        directEventTypes: Object.fromEntries(
          found.events.map((event) => [event.replace(/^on/, 'top'), { registrationName: event }]),
        ),
      }
    );
  };
  const classes = { EventEmitter, NativeModule, SharedObject, SharedRef };
  const values = {
    expoModulesCoreVersion: { version: '57.0.0', major: 57, minor: 0, patch: 0 },
    cacheDir: 'file:///cache/',
    documentsDir: 'file:///files/',
    getViewConfig,
  };
  // Behind `modules` is a proxy, so nothing is built until a script reads a name. Testing with
  // `in` looks at the declarations and builds nothing.
  const target = {
    ...classes,
    modules: new Proxy(
      {},
      {
        get: (_, name) => (typeof name === 'string' ? find(name) : undefined),
        has: (_, name) => declarations.has(String(name)),
      },
    ),
  };
  return createModule(device, 'expo', core, values, target);
}

/**
 * One object is shared by all permission answers here, so it has to stay unchanged.
 */
const granted = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };
const mayDo = () => granted;
const nothing = () => undefined;

/** Expo's packages, but for the network and what is stored */
export function expo({ engine }: Device): Record<string, Answers> {
  return {
    ExpoApplication: {
      applicationId: 'com.example.ovra',
      applicationName: 'Ovra',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      androidId: 'a1',
    },
    ExpoClipboard: { isPasteButtonAvailable: true, setStringAsync: () => true },
    ExpoCamera: { isModernBarcodeScannerAvailable: true },
    ExpoCrypto: {
      // Fills the caller's own array in place; the call itself answers undefined.
      getRandomValues: (into: Uint8Array) => into.set(randomBytes(into.length)),
      getRandomBase64String: (length: number) => randomBytes(length).toString('base64'),
      randomUUID: () => randomUUID(),
      // The first hyphen is taken out to get a name that Node's hashes go by: `SHA-256` becomes
      // `SHA256`.
      digestStringAsync: (algorithm: string, text: string, { encoding }: { encoding: 'hex' }) =>
        createHash(algorithm.replace('-', '')).update(text).digest(encoding),
    },
    ExpoDevice: {
      isDevice: true,
      brand: 'google',
      manufacturer: 'Google',
      modelName: 'Pixel 8',
      modelId: null,
      designName: 'shiba',
      productName: 'shiba',
      deviceName: 'phone',
      deviceType: 1,
      deviceYearClass: 2023,
      totalMemory: 8e9,
      supportedCpuArchitectures: ['arm64-v8a'],
      osName: 'Android',
      osVersion: '15',
      osBuildId: 'b',
      osInternalBuildId: 'b',
      osBuildFingerprint: 'f',
      platformApiLevel: 35,
    },
    ExponentConstants: { manifest: '{"name":"Ovra","slug":"ovra","scheme":"ovra"}' },
    ExpoUpdates: { isEnabled: false },
    ExpoAsset: { downloadAsync: (address: string) => address },
    ExpoImage: { prefetch: () => true },
    ExpoKeepAwake: { deactivate: nothing },
    ExponentImagePicker: { getCameraPermissionsAsync: mayDo },
    ExpoLocalAuthentication: {
      getEnrolledLevelAsync: () => 3,
      isEnrolledAsync: () => true,
      supportedAuthenticationTypesAsync: () => [1],
    },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoPushTokenManager: {
      // There is no push service here, as in a build without its settings.
      getDevicePushTokenAsync: () => {
        // `createModule` catches this and turns it into an error of the scripts' engine, and into
        // a rejection where the function is declared as async.
        throw new Error('Default FirebaseApp is not initialized');
      },
    },
    NotificationsServerRegistrationModule: { getRegistrationInfoAsync: () => null },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-SG', languageCode: 'en', regionCode: 'SG' }],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'Asia/Singapore' }],
    },
    ExpoNetwork: {
      getNetworkStateAsync: () =>
        engine.object({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: mayDo,
      requestPermissionsAsync: mayDo,
    },
    ExpoWebBrowser: {
      getCustomTabsSupportingBrowsersAsync: () => ({
        browserPackages: ['com.android.chrome'],
        preferredBrowserPackage: 'com.android.chrome',
      }),
      openBrowserAsync: () => ({ type: 'opened' }),
      dismissBrowser: nothing,
    },
    ExpoTrackingTransparency: { getPermissionsAsync: mayDo, requestPermissionsAsync: mayDo },
  };
}
