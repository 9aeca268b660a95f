import vm from 'node:vm';

/** What Node's engine has and the phones' lacks. What came after 2023 is in here because a newer Node has it. */
const MISSING = `
  const remove = (owner, names) => { for (const name of names) delete owner[name]; };
  remove(globalThis, [
    'Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'Temporal', 'WebAssembly', 'console',
  ]);
  remove(Intl, [
    'DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter',
    'supportedValuesOf',
  ]);
  remove(Array, ['fromAsync']);
  remove(Array.prototype, ['toSorted']);
  remove(Map, ['groupBy']);
  remove(Object, ['groupBy']);
  remove(Promise, ['try', 'withResolvers']);
  remove(RegExp, ['escape']);
  remove(Set.prototype, [
    'difference', 'intersection', 'isDisjointFrom', 'isSubsetOf', 'isSupersetOf', 'symmetricDifference', 'union',
  ]);`;

/** The objects of an engine, which its scripts take for their own. */
interface BuiltIns {
  Array: ArrayConstructor;
  Error: ErrorConstructor;
  Map: MapConstructor;
  Object: ObjectConstructor;
  Promise: PromiseConstructor;
  RegExp: RegExpConstructor;
  Set: SetConstructor;
  Uint8Array: Uint8ArrayConstructor;
}
export type Engine = ReturnType<typeof createEngine>;

/** One JavaScript engine of a phone: a realm of its own, in which nothing of Node can be found. */
export function createEngine() {
  const context = vm.createContext(vm.constants.DONT_CONTEXTIFY);
  const sources = new Map<string, string>();
  const run = (code: string, filename: string): unknown => {
    sources.set(filename, code);
    return vm.runInContext(code, context, { filename });
  };
  run(`{ ${MISSING} }`, 'missing');
  const scope = run('globalThis', 'scope') as Record<string, unknown> & BuiltIns;
  const bytes = (data: Iterable<number>) => new scope.Uint8Array(data);
  class TextEncoder {
    encode(text = '') {
      return bytes(Buffer.from(text));
    }
  }
  Object.assign(scope, { TextEncoder, atob, btoa });
  const lines: Record<string, string[]> = {};
  /** The script that reads `name` from native code right now is about to call it. */
  const isCalling = (name: string) => {
    const frames = [...(new Error().stack ?? '').matchAll(/\(?([^\s(]+):(\d+):(\d+)\)?$/gm)];
    const [, file = '', line, column] = frames.find(([, source = '']) => sources.has(source)) ?? [];
    lines[file] ??= sources.get(file)?.split('\n') ?? [];
    return !!lines[file][Number(line) - 1]?.startsWith(`${name}(`, Number(column) - 1);
  };
  return {
    scope,
    isCalling,
    run,
    bytes,
    object: <Value extends object>(value: Value) => scope.Object.assign(new scope.Object(), value),
    /** An error of the native side, as scripts get it */
    toOwn: (error: unknown) =>
      error instanceof Error
        ? scope.Object.assign(new scope.Error(error.message), error, { stack: error.stack })
        : error,
  };
}
