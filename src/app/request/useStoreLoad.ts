import { useAppDispatch } from '@/store/hooks';

import { type Fetch, follow } from './follow';
import { type Load, type LoadOptions, useLoad } from './useLoad';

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
