/*
 * Answers for what an app stores: key-value stores, secrets and file paths, without touching a
 * real disk. The data lives in the maps of the `Disk` passed in, so a device made later with the
 * same one finds what an earlier one left. Scripts call `install` first, which puts a proxy into
 * their scope. Through it they create a factory, and the factory opens the stores.
 */
import { readCpp } from '../declarations.mts';
import type { Device } from '../device.mts';
import { type Answers, createModule } from '../modules.mts';
import { SharedObject } from './expo.mts';

/** What outlives the app's process */
export const createDisk = () => ({
  secrets: new Map<string, string>(),
  stores: new Map<string, { key?: string; values: Map<string, unknown> }>(),
});
export type Disk = ReturnType<typeof createDisk>;

/** When iPhones hand out a secret */
const ACCESS = [
  'AFTER_FIRST_UNLOCK',
  'AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY',
  'ALWAYS',
  'ALWAYS_THIS_DEVICE_ONLY',
  'WHEN_PASSCODE_SET_THIS_DEVICE_ONLY',
  'WHEN_UNLOCKED',
  'WHEN_UNLOCKED_THIS_DEVICE_ONLY',
];

interface Configuration {
  id: string;
  encryptionKey?: string;
}

/**
 * Serves for files and directories alike. It holds the address, and `validatePath` accepts
 * whatever it is.
 */
class Path extends SharedObject {
  constructor(readonly uri: string) {
    super();
  }
  validatePath() {}
}

export function storage(device: Device, { secrets, stores }: Disk): Record<string, Answers> {
  const { scope } = device.engine;
  // Scripts get null for a secret that isn't there.
  const read = (name: string) => secrets.get(name) ?? null;
  // The value comes before the name here, the other way round than in `Map.set`.
  const write = (value: string, name: string) => void secrets.set(name, value);

  const openStore = ({ id, encryptionKey: key }: Configuration) => {
    const kept = stores.get(id);
    // What was written with another key can't be read, and is dropped.
    const values = kept?.key === key && kept ? kept.values : new Map<string, unknown>();
    // With an unchanged key this is the same map as before, so two objects opened on one id see
    // each other's writes. After opening with key `a` and then with `b`, the store is empty, and
    // going back to `a` doesn't bring the old values back.
    stores.set(id, { key, values });
    // A value is only given out as the type it was stored with: after setting 5, `getNumber`
    // answers 5 and `getString` undefined.
    const as = (type: string) => (name: string) => {
      const value = values.get(name);
      return typeof value === type ? value : undefined;
    };
    return hybrid('MMKV', {
      id,
      set: (name: string, value: unknown) => void values.set(name, value),
      getString: as('string'),
      getNumber: as('number'),
      getBoolean: as('boolean'),
      // Answers whether there was such a name.
      remove: (name: string) => values.delete(name),
      // Built with the scripts' own Array, so that the list is one of their engine's arrays.
      getAllKeys: () => scope.Array.from(values.keys()),
      checkContentChanged: () => undefined,
    });
  };
  // Holds the proxies that scripts are given, not what is behind them, so `isHybridObject` can go
  // by identity.
  const hybrids = new WeakSet<object>();
  // Checks the answers against the package's generated C++ source, whose file name comes from the
  // object's name: `MMKV` leads to `HybridMMKVSpec.cpp`.
  const hybrid = (name: string, answers: Answers) => {
    const file = `react-native-mmkv/nitrogen/generated/shared/c++/Hybrid${name}Spec.cpp`;
    const object = createModule(device, name, readCpp(file), answers);
    hybrids.add(object);
    return object;
  };
  // A new object is made at each call. A name that isn't listed gives undefined.
  const create: Record<string, () => Answers> = {
    MMKVFactory: () =>
      hybrid('MMKVFactory', {
        defaultMMKVInstanceId: 'mmkv.default',
        initializeMMKV: () => undefined,
        createMMKV: openStore,
        deleteMMKV: (id: string) => stores.delete(id),
        existsMMKV: (id: string) => stores.has(id),
      }),
    MMKVPlatformContext: () =>
      hybrid('MMKVPlatformContext', {
        getBaseDirectory: () => '/files/mmkv',
        getAppGroupDirectory: () => undefined,
      }),
  };
  // The secure store also gets each name in `ACCESS` with its place as the value, so `ALWAYS` is 2
  // and `WHEN_UNLOCKED` is 5. Reordering that list changes the constants.
  return {
    NitroModules: {
      install: () => {
        scope.NitroModulesProxy = createModule(
          device,
          'NitroModulesProxy',
          readCpp('react-native-nitro-modules/cpp/core/entrypoint/HybridNitroModulesProxy.cpp'),
          {
            createHybridObject: (name: string) => create[name]?.(),
            // The box keeps the object itself, not a copy, so `unbox` gives back the very same
            // one.
            box: (object: object) => ({ unbox: () => object }),
            isHybridObject: (object: object) => hybrids.has(object),
          },
        );
      },
    },
    FileSystem: {
      cacheDirectory: 'file:///cache/',
      documentDirectory: 'file:///files/',
      FileSystemDirectory: Path,
      FileSystemFile: Path,
    },
    ExpoSecureStore: {
      ...Object.fromEntries(ACCESS.map((name, index) => [name, index])),
      getValueWithKeySync: read,
      setValueWithKeySync: write,
    },
  };
}
