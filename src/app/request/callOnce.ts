import { endExpiredSession } from '@/app/init/sessionThunks';
import type { AppThunk } from '@/store/types';
import { getAccessToken } from '@/store/user/selectors';

import type { Failure } from './apiAction';
import { apiActionHandler } from './apiActionHandler';
import { type IdempotencyKey, once, type OnceOptions } from './sendOnce';
import type { Asked } from './unknownChanges';

/**
 * `sendOnce` for a direct call of the HTTP client, which sends the key among its headers. `names` tell one call from
 * another. What arrives after a logout is told to nobody, and one that is turned away ends the session unless there is
 * `onAuthFailure`.
 */
export const callOnce =
  <Answer>(
    names: readonly Asked[],
    call: (key: IdempotencyKey) => Promise<{ data: Answer }>,
    options: OnceOptions<Answer>,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const token = getAccessToken(getState());
    const heard =
      <Args extends unknown[]>(tell?: (...args: Args) => void) =>
      (...args: Args) => {
        if (getAccessToken(getState()) === token) tell?.(...args);
      };
    await dispatch(
      once(names, options, (key, { onSuccess, onFailure, onAuthFailure, onFinish }) =>
        apiActionHandler(
          call(key),
          heard(onSuccess),
          heard((failure?: Failure) => {
            dispatch(endExpiredSession(failure));
            (onFailure as ((failure?: Failure) => void) | undefined)?.(failure);
          }),
          onAuthFailure && heard(onAuthFailure),
          onFinish,
        ),
      ),
    );
  };
