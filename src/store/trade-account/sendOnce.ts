import { apiAction, type ApiOptions } from '@/app/request/apiAction';
import type { AppThunk } from '@/store/types';

const underway = new Set<string>();

/**
 * Sends what moves money. The same again before the first is answered is a second tap: it isn't sent, and the
 * answer to the first one counts.
 */
export const sendOnce =
  <Answer>(options: Omit<ApiOptions<Answer>, 'onFinish'>): AppThunk =>
  (dispatch) => {
    const key = JSON.stringify([options.url, options.interpolateValues, options.data]);
    if (underway.has(key)) return;
    underway.add(key);
    dispatch(
      apiAction<Answer>({ ...options, method: 'POST', onFinish: () => void underway.delete(key) }),
    );
  };
