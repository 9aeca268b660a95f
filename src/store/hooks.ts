import { shallowEqual, useDispatch, useSelector } from 'react-redux';

import type { AppStore } from './makeStore';
import type { RootState } from './rootReducer';

export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
export const useAppSelector = useSelector.withTypes<RootState>();
/** For selectors that answer a new record each time: draws again only when one of its fields changed. */
export const useShallowEqualSelector = <Selected>(selector: (state: RootState) => Selected) =>
  useAppSelector(selector, shallowEqual);
