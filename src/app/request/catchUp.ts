import type { AppThunk } from '@/store/types';

import { type Fetch, follow } from './follow';

/** What couldn't be loaded anew. */
let outdated: readonly Fetch[] = [];
/** How often something has joined it. */
let losses = 0;
const listeners = new Set<() => void>();
const without = (fetch: Fetch) => outdated.filter((one) => one !== fetch);

function setOutdated(fetches: readonly Fetch[]) {
  outdated = fetches;
  for (const listener of listeners) listener();
}

export const getIsOutdated = () => outdated.length > 0;
export const getLosses = () => losses;
export const subscribeToOutdated = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
/** For whoever logs in next it is none of their business. */
export const forgetOutdated = () => setOutdated([]);

/** It has arrived, whoever asked for it. */
const settle = (fetch: Fetch) => {
  if (outdated.includes(fetch)) setOutdated(without(fetch));
};

/**
 * Loads anew what a change has made old. What fails is tried once more. After that the customer is told that they may
 * see an old state, and can try again. Whether the change went through is another matter, and never depends on this.
 * `fetch` only fills the store, since it may run several times; `onTried` is called once, whatever came of it.
 */
export const catchUp =
  (fetch: Fetch, onTried?: () => void): AppThunk =>
  (dispatch) => {
    const done = () => settle(fetch);
    const giveUp = () => {
      if (outdated.includes(fetch)) return;
      losses += 1;
      setOutdated([...outdated, fetch]);
    };
    const succeed = () => {
      done();
      onTried?.();
    };
    const tryAgain = () => {
      onTried?.();
      // What is on the list is tried again all the time.
      if (!outdated.includes(fetch)) dispatch(follow(fetch, done, giveUp));
    };
    dispatch(follow(fetch, succeed, tryAgain));
  };

/** Each by itself: what has arrived isn't asked for again because of another. */
export const retryOutdated =
  (failed: () => void = () => {}): AppThunk =>
  (dispatch) => {
    const nothing = () => {};
    const retryEach: AppThunk = (run) =>
      outdated.forEach((fetch) => run(follow(fetch, () => settle(fetch), nothing)));
    dispatch(follow(retryEach, nothing, failed));
  };
