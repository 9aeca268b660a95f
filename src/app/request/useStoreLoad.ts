import type { UnknownAction } from '@reduxjs/toolkit';

import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';

import { isRequest } from './apiAction';
import { type Load, type LoadOptions, useLoad } from './useLoad';

type Fetch = AppThunk | UnknownAction;

/**
 * `useLoad` for a thunk or a request that puts its result in the store, as it is: it needs no callbacks.
 *
 *     const guide = useAppSelector((state) => getGuideData(state, id));
 *     const { isLoading, retry } = useStoreLoad(fetchGuideData(id), { key: id });
 *     if (!guide) return isLoading ? <GuideSkeleton /> : <LoadFailed onRetry={retry} />;
 *
 * It is loaded when every request action that the thunk has led to is answered (at once, if it sends none), and has
 * failed when one of them has. What goes to the HTTP client directly isn't seen.
 */
export function useStoreLoad(fetch: Fetch, options?: LoadOptions): Load {
  const dispatch = useAppDispatch();
  return useLoad((done, failed) => dispatch(follow(fetch, done, failed)), options);
}

/** Runs `fetch`, and calls back when all its requests are answered. */
export const follow =
  (fetch: Fetch, done: () => void, failed: () => void): AppThunk =>
  (dispatch, getState) => {
    // The thunk itself counts as one until it has run.
    let open = 1;
    let hasFailed = false;
    const onSettled = (hasSucceeded: boolean) => {
      open -= 1;
      hasFailed ||= !hasSucceeded;
      if (open > 0) return;
      if (hasFailed) failed();
      else done();
    };
    const watch = ((action: Fetch) => {
      if (open === 0) return dispatch(action);
      if (typeof action === 'function') return action(watch, getState, undefined);
      if (!isRequest(action)) return dispatch(action);
      open += 1;
      return dispatch({ ...(action as UnknownAction), onSettled });
    }) as typeof dispatch;
    watch(fetch);
    onSettled(true);
  };
