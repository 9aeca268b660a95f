import type { AppThunk } from '@/store/types';
import { getAccessToken } from '@/store/user/selectors';

import type { Failure } from './apiAction';
import { apiActionHandler } from './apiActionHandler';
import { type Callbacks, type IdempotencyKey, type Judgement, once } from './sendOnce';

/**
 * `sendOnce` for a direct call of the HTTP client, which sends the key among its headers. `request` tells one call from
 * another; null stands for what only sets something, and is sent each time. What arrives after a logout is told to
 * nobody.
 */
export const callOnce =
  <Answer>(
    request: unknown,
    call: (key: IdempotencyKey) => Promise<{ data: Answer }>,
    options: Callbacks<Answer> & Judgement<Answer>,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const token = getAccessToken(getState());
    const heard =
      <Args extends unknown[]>(tell?: (...args: Args) => void) =>
      (...args: Args) => {
        if (getAccessToken(getState()) === token) tell?.(...args);
      };
    const send = (
      key: IdempotencyKey,
      { onSuccess, onFailure, onAuthFailure, onFinish }: Callbacks<Answer>,
    ) =>
      apiActionHandler(
        call(key),
        heard(onSuccess),
        heard(onFailure as (failure?: Failure) => void),
        onAuthFailure && heard(onAuthFailure),
        onFinish,
      );
    await (request === null ? send({}, options) : dispatch(once(request, options, send)));
  };
