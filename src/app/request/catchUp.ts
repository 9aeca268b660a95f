import type { AppThunk } from '@/store/types';

import { type Fetch, follow } from './follow';

/** What couldn't be loaded anew after a change. */
let outdated: readonly Fetch[] = [];
const listeners = new Set<() => void>();

function setOutdated(fetches: readonly Fetch[]) {
  outdated = fetches;
  for (const listener of listeners) listener();
}

export const getIsOutdated = () => outdated.length > 0;
export const subscribeToOutdated = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
/** For whoever logs in next it is none of their business. */
export const forgetOutdated = () => setOutdated([]);

/**
 * Loads anew what a change has made old. What fails is tried once more. After that the customer is told that they may
 * see an old state, and can try again. Whether the change went through is another matter, and never depends on this.
 * `fetch` only fills the store, since it may run several times; `onTried` is called once, whatever came of it.
 */
export const catchUp =
  (fetch: Fetch, onTried?: () => void): AppThunk =>
  (dispatch) => {
    const done = () => {};
    const giveUp = () => setOutdated([...outdated, fetch]);
    const tryAgain = () => {
      onTried?.();
      dispatch(follow(fetch, done, giveUp));
    };
    dispatch(follow(fetch, onTried ?? done, tryAgain));
  };

export const retryOutdated =
  (failed: () => void = () => {}): AppThunk =>
  (dispatch) => {
    const fetches = outdated;
    const done = () => setOutdated(outdated.filter((fetch) => !fetches.includes(fetch)));
    dispatch(follow((run) => fetches.forEach((fetch) => void run(fetch)), done, failed));
  };
