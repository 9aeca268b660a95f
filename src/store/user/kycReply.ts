import { AxiosError, type AxiosResponse } from 'axios';

import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import type { ErrorBody, Failure } from '@/app/request/apiAction';
import { API_STATUS } from '@/constants/apiStatus';
import type { AppThunk } from '@/store/types';

const LOGOUT_DELAY = 2000;

/** The service sometimes wraps a refusal in an answer. */
interface Rejection {
  status?: string | number;
  data?: ErrorBody;
}

const isRefusal = ({ status }: Rejection) => String(status) === API_STATUS.INCORRECT_REQ;

/** True where the answer says that the login has ended; the customer is then logged out. */
export const validApiSuccess =
  (reply: unknown): AppThunk<boolean> =>
  (dispatch) => {
    if (reply === API_STATUS.UNAUTHORIZED) {
      setTimeout(() => dispatch(setUserUnauthenticated()), LOGOUT_DELAY);
      return true;
    }
    const rejection = (reply ?? {}) as Rejection;
    if (!rejection.data || isRefusal(rejection)) return false;
    dispatch(setUserUnauthenticated());
    return true;
  };

const toFailure = (status: string, { data }: Rejection) =>
  new AxiosError('The step was refused', undefined, undefined, undefined, {
    status: Number(status),
    data,
  } as AxiosResponse<ErrorBody | undefined>) as Failure;

/** The failure that an answer stands for if it wraps a refusal. */
export function findWrappedRefusal(reply: unknown) {
  const rejection = (reply ?? {}) as Rejection;
  return isRefusal(rejection) ? toFailure(API_STATUS.INCORRECT_REQ, rejection) : undefined;
}

/** The same for an answer to a step, which may also say that the login has ended. */
export const refusalIn =
  (reply: unknown): AppThunk<Failure | undefined> =>
  (dispatch) =>
    dispatch(validApiSuccess(reply))
      ? toFailure(API_STATUS.UNAUTHORIZED, (reply ?? {}) as Rejection)
      : findWrappedRefusal(reply);
