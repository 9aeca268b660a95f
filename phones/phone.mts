import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { type Platform, readCpp, readExpoModules, readSpecs } from './declarations.mts';
import { createDevice } from './device.mts';
import { type Answers, createModule } from './modules.mts';
import { animated } from './native/animated.mts';
import { createExpo, expo } from './native/expo.mts';
import { network } from './native/network.mts';
import { packages } from './native/packages.mts';
import { reactNative } from './native/reactNative.mts';
import { createScheduler } from './native/scheduler.mts';
import { createDisk, type Disk, storage } from './native/storage.mts';
import { createViews } from './native/views.mts';
import { worklets } from './native/worklets.mts';
import { createScreen } from './screen.mts';

const FOLDER = 'dist-phones';
const readJson = (name: string) => JSON.parse(readFileSync(join(FOLDER, name), 'utf8'));

/** Reading them takes a second, for all phones of a test file once. */
const declarations = new Map<Platform, ReturnType<typeof declare>>();
const declare = (platform: Platform) => ({
  specs: readSpecs(platform),
  expoModules: readExpoModules(platform),
});

/** The level at which console.error writes */
const ERROR = 3;

export interface Options {
  platform?: Platform;
  /** The local backend's address */
  backend: string;
  /** What an earlier process has stored */
  disk?: Disk;
  /** In place of the usual answers of native modules */
  answers?: Record<string, Answers>;
}

/** What the bundle has put into the engine, and what tests reach for */
interface Scope {
  __r: (number: number) => unknown;
  RN$SurfaceRegistry: {
    renderSurface: (name: string, parameters: object, mode: number) => void;
  };
  RN$stopSurface: (surface: number) => void;
  expo: { modules: Record<string, { emit: (event: string, body: object) => void }> };
}

/** A phone that has just started the app, with the bundle that a build would have in it. */
export function startPhone({
  platform = 'android',
  backend,
  disk = createDisk(),
  answers: given = {},
}: Options) {
  const device = createDevice(platform, backend);
  const { engine, faults, enter, emit } = device;
  const views = createViews(device);
  const answers: Record<string, Answers> = {
    NativeDOMCxx: views.dom,
    ...reactNative(device),
    ...animated(device),
    ...expo(device),
    ...network(device),
    ...packages(),
    ...storage(device, disk),
    ...worklets(device),
  };
  for (const [name, own] of Object.entries(given)) answers[name] = { ...answers[name], ...own };

  const { specs, expoModules } = declarations.get(platform) ?? declare(platform);
  declarations.set(platform, { specs, expoModules });
  const modules = new Map<string, Answers | null>();
  const find = (name: string) => {
    const spec = specs.get(name);
    if (!modules.has(name))
      modules.set(name, spec ? createModule(device, name, spec, answers[name]) : null);
    return modules.get(name);
  };
  Object.assign(engine.scope, {
    __turboModuleProxy: find,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => find(String(name)) }),
    nativeLoggingHook: (text: string, level: number) => {
      if (level >= ERROR) faults.add(text);
    },
    nativeFabricUIManager: createModule(
      device,
      'nativeFabricUIManager',
      readCpp('react-native/ReactCommon/react/renderer/uimanager/UIManagerBinding.cpp'),
      views.manager,
    ),
    nativeRuntimeScheduler: createScheduler(device),
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    HermesInternal: { hasPromise: () => true, useEngineQueue: () => true },
    expo: createExpo(device, expoModules, answers),
  });
  const { bundle } = readJson('metadata.json').fileMetadata[platform];
  enter(() => engine.run(readFileSync(join(FOLDER, bundle), 'utf8'), bundle));

  const scope = engine.scope as unknown as Scope;
  const numbers = readJson('modules.json');
  let surface = 1;
  /** The app's part of the screen. Android ends it when the customer leaves with Back, and the process lives on. */
  const open = () => {
    surface += 10;
    enter(() =>
      scope.RN$SurfaceRegistry.renderSurface('main', { rootTag: surface, initialProps: {} }, 1),
    );
  };
  const close = () => {
    enter(() => scope.RN$stopSurface(surface));
    views.roots.delete(surface);
  };
  open();
  return {
    ...createScreen(device, views),
    open,
    close,
    faults,
    led: views.led,
    /** A module of the running app, by its file */
    module: <Module,>(file: string) => {
      if (!(file in numbers)) throw new Error(`${file} isn’t in the bundle`);
      return scope.__r(numbers[file]) as Module;
    },
    back: () => emit('hardwareBackPress'),
    /** "background", "inactive" or "active" */
    turn: (state: string) => emit('appStateDidChange', { app_state: state }),
    /** What a module of Expo tells the app */
    tell: (module: string, event: string, body: object) =>
      enter(() => scope.expo.modules[module]?.emit(event, body)),
    end: device.end,
  };
}
