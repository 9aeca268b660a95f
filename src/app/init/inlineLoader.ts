import { LOADER_TIMEOUT } from '@/constants/limits';
import { captureMessage } from '@/services/crashReporting';
import type { AppThunk } from '@/store/types';
import { selectInlineLoaders } from '@/store/ui/selectors';
import { clearInlineLoaders, setInlineLoaderValue } from '@/store/ui/slice';

/** One for all inline loaders: whatever nobody hid goes with it. */
let watchdog: ReturnType<typeof setTimeout> | undefined;

export const setInlineLoader =
  (id: string, visible: boolean): AppThunk =>
  (dispatch, getState) => {
    const listed = Object.keys(selectInlineLoaders(getState()));
    if (visible) {
      clearTimeout(watchdog);
      watchdog = setTimeout(() => {
        captureMessage('Inline loader timeout');
        dispatch(clearInlineLoaders());
      }, LOADER_TIMEOUT.INLINE);
    } else if (listed.length === 1 && listed[0] === id) clearTimeout(watchdog);
    dispatch(setInlineLoaderValue({ id, visible }));
  };
