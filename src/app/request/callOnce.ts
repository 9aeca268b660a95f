import type { AppThunk } from '@/store/types';
import { getAccessToken } from '@/store/user/selectors';

import type { Failure } from './apiAction';
import { apiActionHandler } from './apiActionHandler';
import { type Callbacks, type IdempotencyKey, once, type Proof, type Subject } from './sendOnce';

/**
 * `sendOnce` for a direct call of the HTTP client, which sends the key among its headers. `request` tells one call from
 * another. What arrives after a logout is told to nobody.
 */
export const callOnce =
  <Answer>(
    request: unknown,
    call: (key: IdempotencyKey) => Promise<{ data: Answer }>,
    callbacks: Callbacks<Answer> & Proof<Answer> & Subject,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const token = getAccessToken(getState());
    const heard =
      <Args extends unknown[]>(tell?: (...args: Args) => void) =>
      (...args: Args) => {
        if (getAccessToken(getState()) === token) tell?.(...args);
      };
    await dispatch(
      once(request, callbacks, (key, { onSuccess, onFailure, onAuthFailure, onFinish }) =>
        apiActionHandler(
          call(key),
          heard(onSuccess),
          heard(onFailure as (failure?: Failure) => void),
          onAuthFailure && heard(onAuthFailure),
          onFinish,
        ),
      ),
    );
  };
