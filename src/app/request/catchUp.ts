import type { AppThunk } from '@/store/types';

import { type Fetch, follow } from './follow';

/** What couldn't be loaded anew. Only what was asked for after this many requests has all that it lacks. */
const outdated = new Map<Fetch, number>();
/** How often something has joined it. */
let losses = 0;
let sent = 0;
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());
const nothing = () => {};

export const getIsOutdated = () => outdated.size > 0;
export const getLosses = () => losses;
export const subscribeToOutdated = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
/** For whoever logs in next it is none of their business. */
export const forgetOutdated = () => {
  outdated.clear();
  tell();
};

/** What arrives isn't outdated any more, whoever asked for it. An answer from before the loss may lack the change. */
const load =
  (fetch: Fetch, done: () => void, failed: () => void): AppThunk =>
  (dispatch) => {
    const place = (sent += 1);
    const arrive = () => {
      if (place > (outdated.get(fetch) ?? Infinity)) {
        outdated.delete(fetch);
        tell();
      }
      done();
    };
    dispatch(follow(fetch, arrive, failed));
  };

/**
 * Loads anew what a change has made old. What fails is tried once more. After that the customer is told that they may
 * see an old state, and can try again. Whether the change went through is another matter, and never depends on this.
 * `fetch` only fills the store, since it may run several times; `onTried` is called once, whatever came of it.
 */
export const catchUp =
  (fetch: Fetch, onTried = nothing): AppThunk =>
  (dispatch) => {
    const giveUp = () => {
      if (!outdated.has(fetch)) losses += 1;
      outdated.set(fetch, sent);
      tell();
    };
    const tryAgain = () => {
      onTried();
      // What is on the list is tried again all the time.
      if (outdated.has(fetch)) giveUp();
      else dispatch(load(fetch, nothing, giveUp));
    };
    dispatch(load(fetch, onTried, tryAgain));
  };

/** Each by itself: what has arrived isn't asked for again because of another. */
export const retryOutdated =
  (failed = nothing): AppThunk =>
  (dispatch) => {
    const retryEach: AppThunk = (run) =>
      outdated.forEach((_, fetch) => run(load(fetch, nothing, nothing)));
    dispatch(follow(retryEach, nothing, failed));
  };
