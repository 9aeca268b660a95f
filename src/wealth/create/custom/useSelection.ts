/*
 * Connects the ticked ETFs in the store with the screens that show them. `toggle` dispatches a
 * thunk that works out the next selection and stores it if there is one; its boolean answer
 * decides on the toast.
 */
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { getSelectedETFs } from '@/wealth/catalogue/store/selectors';
import { setEtfSelected } from '@/wealth/catalogue/store/slice';

import { toggleSymbol } from './selection';

const toggleEtf =
  (symbol: string): AppThunk<boolean> =>
  (dispatch, getState) => {
    // Reads the store at the moment of the press, not the selection last rendered, so a second
    // quick press builds on the first. With 8 ticked, a ninth gives `undefined` and nothing is
    // stored.
    const selection = toggleSymbol(getSelectedETFs(getState()), symbol);
    if (selection) dispatch(setEtfSelected(selection));
    return selection !== undefined;
  };

/** The ETFs that are ticked. `toggle` refuses one too many with a toast, and answers whether it has changed anything. */
export function useSelection() {
  const dispatch = useAppDispatch();
  const { exceed_caption } = useTranslations().select_etf_screen;
  const selection = useAppSelector(getSelectedETFs);
  const toggle = (symbol: string) => {
    const isDone = dispatch(toggleEtf(symbol));
    if (!isDone) ZUIToast.show(exceed_caption, { showInfoIcon: true, bottomOffset: 120 });
    return isDone;
  };
  return { selection, hasSelection: Object.keys(selection).length > 0, toggle };
}
