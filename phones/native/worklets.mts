/*
 * Carries values, functions and calls between the scripts' engine and a second one made here for
 * drawing. What a side gives away becomes a `Copy`, filed under a ref, and `into` makes it a value
 * again in the engine that receives it. Both engines get a proxy of their own from `proxyFor`.
 * `installTurboModule` has to run first, and the unpackers must be loaded before worklets or
 * functions can cross.
 */
import { readCpp } from '../declarations.mts';
import type { Device } from '../device.mts';
import { createEngine, type Engine } from '../engine.mts';
import { type Answers, createModule } from '../modules.mts';
import { WIDTH } from './views.mts';

// Worklets run on the phone's drawing thread, which has an engine of its own. No object is in both: each value is
// copied, and what can't be copied is an error there, as on a phone.

type Call = (...args: unknown[]) => unknown;
type Ref = object;

/** A value on its way from one engine to the other */
interface Copy {
  into: (engine: Engine) => unknown;
  items?: Copy[];
  /** A function stays where it was made. The other side can only ask for it to be called. */
  call?: Call;
}

const nothing = () => undefined;

export function worklets(device: Device): Record<string, Answers> {
  const { engine: scripts, later, faults } = device;
  const drawing = createEngine();
  // A ref carries nothing but a mark, so this is the only way from it to its copy. Being weak, it
  // lets the copy go once nobody holds the ref.
  const copies = new WeakMap<Ref, Copy>();

  // Undefined needs no ref and stays undefined. Anything else has to have been filed in `copies`,
  // or it is refused with its type in the message.
  const copyOf = (ref: unknown): Copy => {
    if (ref === undefined) return { into: nothing };
    const copy = copies.get(ref as Ref);
    if (!copy) throw new Error(`This can’t be given to a worklet: ${typeof ref}`);
    return copy;
  };
  // Finds the function by name at the time of the call, so it may be put into the scope after the
  // code here was set up.
  const invoke = (engine: Engine, name: string, ...args: unknown[]) =>
    (engine.scope[name] as Call)(...args);

  // For strings, numbers, booleans, null and undefined, which can pass between engines as they
  // are.
  const value = (it: unknown): Copy => ({ into: () => it });
  // The refs are resolved right away, so a field that can't be copied fails where the object is
  // created and not later in the other engine. The object itself is built anew at each `into`, in
  // the receiving engine.
  const record = (refs: object): Copy => {
    const fields = Object.entries(refs).map(([key, ref]) => [key, copyOf(ref)] as const);
    return {
      into: (engine) =>
        engine.object(Object.fromEntries(fields.map(([key, copy]) => [key, copy.into(engine)]))),
    };
  };
  // The items are kept beside `into`, because `scheduleOnUI` and the copying of sets need them one
  // by one.
  const list = (refs: unknown[]) => {
    const items = Array.from(refs, copyOf);
    const into = (to: Engine) => to.scope.Array.from(items.map((item) => item.into(to)));
    return { items, into };
  };
  // The receiving engine's `__valueUnpacker` makes the real value from the packed fields; for a
  // worklet that is the function which `draw` calls.
  const unpacked = (refs: object): Copy => {
    const packed = record(refs);
    return { into: (engine) => invoke(engine, '__valueUnpacker', packed.into(engine)) };
  };
  // Makes the value once per engine and then gives out the same one, so its identity and state
  // last there. Asking with `has` means that a result of undefined isn't made again either.
  const once = (copy: Copy): Copy => {
    const made = new Map<Engine, unknown>();
    return {
      ...copy,
      into: (engine) => {
        if (!made.has(engine)) made.set(engine, copy.into(engine));
        return made.get(engine);
      },
    };
  };
  // At home the function is itself. Elsewhere it is a holder, filed under the same copy: when a
  // worklet passes the holder to `scheduleOnRN`, `copyOf` finds the original `call` behind it.
  const remote = (home: Engine, call: Call, name?: string): Copy => {
    const copy: Copy = {
      call,
      into: (engine) => {
        if (engine === home) return call;
        const holder = invoke(engine, '__remoteFunctionUnpacker', name) as Ref;
        copies.set(holder, copy);
        return holder;
      },
    };
    return copy;
  };

  // Runs a worklet in the drawing engine without arguments, then the microtasks it left there,
  // before its answer is given back.
  const draw = (worklet: Copy) => {
    const answer = (worklet.into(drawing) as Call)();
    if (drawing.scope.__callMicrotasks) invoke(drawing, '__callMicrotasks');
    return answer;
  };
  const drawLater = (worklet: Copy) => later(() => void draw(worklet));
  // The function is looked up at once, so a wrong one fails for the caller; the call itself waits
  // its turn. Arguments must already belong to the scripts' engine.
  const callBack = (fn: Ref, args: unknown[]) => {
    const { call } = copyOf(fn);
    if (!call) throw new Error('Only a function of the app can be called back');
    later(() => void call(...args));
  };

  /** Each engine has these, for what it gives to the other. */
  const proxyFor = (engine: Engine) => {
    // The ref is made in the engine that gives the value, since that side holds it.
    const toRef = (copy: Copy) => {
      const ref = engine.object({ __serializableRef: true });
      copies.set(ref, copy);
      return ref;
    };
    const give = (it: unknown) => toRef(value(it));
    // Kept values are made once per engine; others are made afresh whenever they are unpacked.
    const keep = (copy: Copy, isKept?: boolean) => toRef(isKept ? once(copy) : copy);
    const answers: Answers = {
      loadUnpackers: (...parts: string[]) => {
        // Parts come in threes, and the first of each three is code for the drawing engine: of six
        // parts, those at 0 and 3 are run. The parentheses make each an expression, whose function
        // is then called.
        for (let part = 0; part < parts.length; part += 3)
          (drawing.run(`(${parts[part]})`, 'unpackers') as Call)();
      },
      createSerializableString: give,
      createSerializableNumber: give,
      createSerializableBoolean: give,
      createSerializableNull: () => give(null),
      createSerializableUndefined: () => give(undefined),
      createSerializableObject: (refs: object, isKept: boolean) => keep(record(refs), isKept),
      // Either mark means that the fields need the unpacker; without one the object is copied
      // field by field.
      createSerializableLEGACY: (refs: object) =>
        toRef('__workletHash' in refs || '__init' in refs ? unpacked(refs) : record(refs)),
      createSerializableArray: (refs: unknown[], isKept: boolean) => keep(list(refs), isKept),
      createSerializableWorklet: (refs: object, isKept: boolean) => keep(unpacked(refs), isKept),
      createSerializableInitializer: (refs: object) => toRef(once(unpacked(refs))),
      createSerializableNonWorkletFunction: (call: Call, name?: string) =>
        toRef(remote(engine, call, name)),
      // A pattern can't be shared, so the receiving engine builds one with its own `RegExp`.
      createSerializableRegExp: (pattern: string, flags: string) =>
        toRef({ into: ({ scope }) => new scope.RegExp(pattern, flags) }),
      createSerializableSet: (refs: unknown[]) => {
        const { items } = list(refs);
        return toRef({ into: (to) => new to.scope.Set(items.map((item) => item.into(to))) });
      },
      // One engine is host and owns the value, and the other gets a guest that refers to it. With
      // 1 the host is the scripts' engine, otherwise the drawing one.
      createShareable: (host: number, initial: Ref, _: boolean, hostRef: Ref, guestRef: Ref) => {
        const home = host === 1 ? scripts : drawing;
        const [first, forHost, forGuest] = [initial, hostRef, guestRef].map(copyOf);
        // Made once, so that unpacking it again at home gives the same host object and not a
        // second one with a state of its own.
        const own = once({
          into: () =>
            invoke(home, '__shareableHostUnpacker', first?.into(home), forHost?.into(home)),
        });
        const copy: Copy = {
          into: (to) => {
            if (to === home) return own.into(home);
            const guest = to.object({ __serializableRef: true });
            // Filed under the same copy, so a guest that is sent back home turns into the host
            // object again.
            copies.set(guest, copy);
            return invoke(to, '__shareableGuestUnpacker', host, guest, forGuest?.into(to));
          },
        };
        return toRef(copy);
      },
      // Each worklet in the list gets a turn of its own. A ref that isn't a list has no items, and
      // nothing is run.
      scheduleOnUI: (refs: Ref) => copyOf(refs).items?.forEach(drawLater),
      // The worklet's answer is itself a ref, or undefined, and is copied into the engine that
      // asked before this returns.
      runOnUISync: (ref: Ref) => copyOf(draw(copyOf(ref))).into(engine),
      runOnRuntimeSyncWithId: (_: number, ref: Ref) => copyOf(draw(copyOf(ref))).into(engine),
      // Arguments are copied into the scripts' engine now, not when the call's turn comes. Without
      // any, the list is empty.
      scheduleOnRN: (fn: Ref, args?: Ref) =>
        callBack(fn, args ? (copyOf(args).into(scripts) as unknown[]) : []),
      handlePromise: (fn: Ref, answer: Ref) => callBack(fn, [copyOf(answer).into(scripts)]),
      reportFatalErrorOnJS: (message: string, stack: string) =>
        void faults.add(`In a worklet: ${message} ${stack}`),
      setDynamicFeatureFlag: nothing,
      getUIRuntimeHolder: () => engine.object({}),
      getUISchedulerHolder: () => engine.object({}),
    };
    return createModule(device, '__workletsModuleProxy', declared, answers);
  };
  // Both proxies are checked against this. It is set before `install` can run and call `proxyFor`.
  const declared = readCpp(
    'react-native-worklets/Common/cpp/worklets/NativeModules/JSIWorkletsModuleProxy.cpp',
  );

  const install = () => {
    Object.assign(scripts.scope, { _WORKLET: false, __workletsModuleProxy: proxyFor(scripts) });
    const proxy = proxyFor(drawing);
    // Put into the drawing scope with the proxy's function behind each: `Array` becomes
    // `_createSerializableArray`.
    const own = [
      'String',
      'Number',
      'Boolean',
      'BigInt',
      'Undefined',
      'Null',
      'Array',
      'HostObject',
    ];
    Object.assign(drawing.scope, {
      global: drawing.scope,
      _WORKLET: true,
      __DEV__: false,
      __RUNTIME_KIND: 2,
      __RUNTIME_NAME: 'UI',
      __workletsModuleProxy: proxy,
      ...Object.fromEntries(
        own.map((kind) => [`_createSerializable${kind}`, proxy[`createSerializable${kind}`]]),
      ),
      _createSerializableSynchronizable: (it: unknown) => it,
      _toString: String,
      _log: nothing,
      performance: { now: () => performance.now() },
      // A frame comes after 16, as in animated.mts, and gets the time at which it runs, not the
      // time it was asked for.
      __nativeRequestAnimationFrame: (run: Call) => later(() => run(performance.now()), 16),
      // Only the id leaves the drawing engine, whose own `__runTimeoutCallback` finds what belongs
      // to it.
      _scheduleTimeoutCallback: (delay: number, id: number) =>
        later(() => invoke(drawing, '__runTimeoutCallback', id), delay),
      _getAnimationTimestamp: () => performance.now(),
      // The same box that views.mts gives for a measured view.
      _measure: () => ({ x: 0, y: 0, width: WIDTH, height: 100, pageX: 0, pageY: 0 }),
      _obtainProp: () => '1',
      ...Object.fromEntries(
        [
          '_updateProps',
          '_dispatchCommand',
          '_notifyAboutProgress',
          '_notifyAboutEnd',
          '_setGestureState',
          '_maybeFlushUIUpdatesQueue',
        ].map((name) => [name, nothing]),
      ),
    });
    return true;
  };

  let handlers = 0;
  const animations = {
    // Gives out the ids 1, 2, 3 and so on. The handlers aren't kept, so no event reaches them from
    // here.
    registerEventHandler: () => (handlers += 1),
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag: nothing,
    configureLayoutAnimationBatch: nothing,
  };
  return {
    WorkletsModule: { installTurboModule: install, start: nothing },
    ReanimatedModule: {
      installTurboModule: () => {
        const silent = readCpp(
          'react-native-reanimated/Common/cpp/reanimated/NativeModules/ReanimatedModuleProxy.cpp',
        );
        // Goes into the scripts' scope only; the drawing engine isn't given this module.
        const module = createModule(device, '__reanimatedModuleProxy', silent, animations);
        Object.assign(scripts.scope, { __reanimatedModuleProxy: module });
        return true;
      },
    },
  };
}
