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

/** The failure that an answer to a step stands for; none where the step was accepted. */
export const refusalIn =
  (reply: unknown): AppThunk<Failure | undefined> =>
  (dispatch) => {
    const hasEnded = dispatch(validApiSuccess(reply));
    const rejection = (reply ?? {}) as Rejection;
    if (!hasEnded && !isRefusal(rejection)) return undefined;
    const status = Number(hasEnded ? API_STATUS.UNAUTHORIZED : API_STATUS.INCORRECT_REQ);
    const response = { status, data: rejection.data } as AxiosResponse<ErrorBody | undefined>;
    return new AxiosError('The step was refused', undefined, undefined, undefined, response);
  };
