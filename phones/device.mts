import type { Platform } from './declarations.mts';
import { createEngine } from './engine.mts';

type Script = (...args: unknown[]) => unknown;
interface CallableModule {
  default?: CallableModule;
  [method: string]: Script | CallableModule | undefined;
}

/** What the parts of the native side share: the engine, its timers, and the ways to call its scripts. */
export function createDevice(platform: Platform, backend: string) {
  const engine = createEngine();
  /** What a developer has to look at, each once */
  const faults = new Set<string>();
  const life = new AbortController();
  const timers = new Map<number, NodeJS.Timeout>();

  /** Whatever native code calls in the engine: an error that comes out of it ends the app. */
  const enter = (run: () => void) => {
    try {
      run();
    } catch (error) {
      note('The app has crashed', error);
    }
  };
  const note = (what: string, error: unknown) => {
    const { stack = String(error) } = Object(error) as { stack?: string };
    faults.add(`${what}: ${stack}`);
  };
  const noteUnhandled = (error: unknown) => note('Nobody has handled this', error);
  process.on('unhandledRejection', noteUnhandled);
  const start =
    (isRepeated: boolean) =>
    (run: Script, delay = 0, ...args: unknown[]) => {
      if (life.signal.aborted) return 0;
      const timer = (isRepeated ? setInterval : setTimeout)(() => {
        if (!isRepeated) timers.delete(id);
        enter(() => run(...args));
      }, delay);
      const id = timer[Symbol.toPrimitive]();
      timers.set(id, timer);
      return id;
    };
  const stop = (id: number) => {
    clearTimeout(timers.get(id));
    timers.delete(id);
  };
  const later = start(false);

  const callable = new Map<string, () => CallableModule>();
  const call = (name: string, method: string, ...args: unknown[]) => {
    const module = callable.get(name)?.();
    const owner = module?.default ?? module;
    const run = owner?.[method];
    if (typeof run === 'function') enter(() => void run.apply(owner, args));
    else faults.add(`The app has registered no ${name}.${method}`);
  };

  Object.assign(engine.scope, {
    setTimeout: later,
    clearTimeout: stop,
    setInterval: start(true),
    clearInterval: stop,
    requestAnimationFrame: (run: Script) => later(() => run(performance.now()), 16),
    cancelAnimationFrame: stop,
    nativePerformanceNow: () => performance.now(),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, find: () => CallableModule) =>
      callable.set(name, find),
  });

  return {
    platform,
    backend,
    engine,
    faults,
    /** Requests on their way, by number */
    requests: new Map<number, AbortController>(),
    /** Aborted when the process ends */
    life: life.signal,
    enter,
    /** On the thread of the scripts, once they have come to rest */
    later: (run: () => void, delay?: number) => void later(run, delay),
    emit: (event: string, body?: unknown) => call('RCTDeviceEventEmitter', 'emit', event, body),
    end: () => {
      life.abort();
      for (const id of timers.keys()) stop(id);
      process.off('unhandledRejection', noteUnhandled);
    },
  };
}
export type Device = ReturnType<typeof createDevice>;
