import type { Declaration } from './declarations.mts';
import type { Device } from './device.mts';

/** What a native module answers: a function or a value for each name. Functions that answer nothing aren't listed. */
export type Answers = Record<string, unknown>;
type Answer = (...args: unknown[]) => unknown;

/**
 * A native module as scripts see it. It has what the package declares and answers what `answers` has; whatever else is
 * asked of it is a fault, which names the file to look into.
 */
export function createModule(
  device: Device,
  name: string,
  { file, functions, values, events, classes, hasOtherValues }: Declaration,
  answers: Answers = {},
  from: object = {},
) {
  const target = from as Answers;
  const { faults, engine, later } = device;
  const unanswered = (key: string) =>
    void faults.add(`phones/native has no answer for ${name}.${key}, declared in ${file}`);

  for (const [key, { takes = Infinity, isAsync, isOptional, isSilent }] of functions) {
    const own = answers[key] as Answer | undefined;
    if (!own && isOptional) continue;
    const answer = own ?? (isSilent ? () => undefined : () => unanswered(key));
    const checked: Answer = (...args) => {
      if (args.length > takes) faults.add(`${name}.${key} takes ${takes} arguments: ${file}`);
      try {
        return answer(...args);
      } catch (error) {
        throw engine.toOwn(error);
      }
    };
    target[key] = isAsync
      ? (...args: unknown[]) =>
          new engine.scope.Promise((resolve, reject) =>
            later(() => {
              try {
                resolve(checked(...args));
              } catch (error) {
                reject(error);
              }
            }),
          )
      : checked;
  }
  for (const event of events) target[event] ??= () => ({ remove: () => undefined });
  const isValue = (key: string) => values.includes(key) || classes.has(key);
  for (const [key, value] of Object.entries(answers))
    if (isValue(key) || hasOtherValues) target[key] ??= value;

  return new Proxy(target, {
    get(module, key) {
      if (key in module || typeof key !== 'string') return Reflect.get(module, key);
      if (isValue(key)) unanswered(key);
      // Scripts may look whether something is there.
      else if (engine.isCalling(key)) faults.add(`${name}.${key}() isn’t declared in ${file}`);
      return undefined;
    },
  });
}
