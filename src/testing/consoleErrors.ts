import { format } from 'node:util';

type Pattern = string | RegExp;

let printed: Error[] = [];
let expected: Pattern[] = [];

const matches = ({ message }: Error, pattern: Pattern) =>
  typeof pattern === 'string' ? message.includes(pattern) : pattern.test(message);

/** For a test that provokes a `console.error`: it may print this one, and fails if it doesn't. */
export function expectConsoleError(pattern: Pattern) {
  expected.push(pattern);
}

/** Keeps each with the place that printed it. Throwing right there would end in some `catch` of the app. */
export function recordConsoleError(...parts: unknown[]) {
  const error = new Error(format(...parts));
  error.name = 'console.error';
  printed.push(error);
}

/** Throws for what was printed unannounced, or announced in vain, since the last call. */
export function checkConsoleErrors() {
  const surprise = printed.find((error) => !expected.some((pattern) => matches(error, pattern)));
  const missing = expected.find((pattern) => !printed.some((error) => matches(error, pattern)));
  printed = [];
  expected = [];
  if (surprise) throw surprise;
  if (missing) throw new Error(`No console.error matched ${String(missing)}.`);
}
