import { createMemory } from './memory';

interface LoggedCall {
  name: string;
  /** What it was called with, in words. */
  values: string;
}

/** What the actions panel shows, the oldest call first. */
export const loggedCalls = createMemory<readonly LoggedCall[]>([]);

function inWords(value: unknown) {
  if (typeof value === 'object' && value !== null && 'nativeEvent' in value) return 'event';
  return JSON.stringify(value) ?? String(value);
}

/** A handler for a story: the actions panel shows each of its calls. */
export const action =
  (name: string) =>
  (...values: unknown[]) =>
    loggedCalls.set([...loggedCalls.get(), { name, values: values.map(inWords).join(', ') }]);
