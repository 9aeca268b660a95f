import type { UnknownAction } from '@reduxjs/toolkit';

import type { AppThunk } from '@/store/types';

import { isRequest } from './apiAction';

export type Fetch = AppThunk | UnknownAction;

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
      return dispatch({
        ...(action as UnknownAction),
        onSettled: (hasSucceeded: boolean) => {
          // Somebody else may follow a part of it.
          action.onSettled?.(hasSucceeded);
          onSettled(hasSucceeded);
        },
      });
    }) as typeof dispatch;
    watch(fetch);
    onSettled(true);
  };
