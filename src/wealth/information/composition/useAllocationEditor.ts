import { useState } from 'react';

import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { divideNumberInEqualParts } from '@/utils/allocations';
import { toDecimal } from '@/utils/decimal';
import type { SelectedEtf } from '@/wealth/catalogue/store/records';
import { getEtfEditedStatus, getEtfsList } from '@/wealth/catalogue/store/selectors';
import { setEtfsEditStatus, updateSelectedEtfs } from '@/wealth/catalogue/store/slice';

import { ETF_CARD_EVENTS } from './events';

/** The open input. It goes by symbol, since rows move when another is deleted. */
interface Edit {
  symbol: string;
  /** The allocation's number until the customer types. */
  value: number | string;
}

export const keepDigitsAndMarks = (text: string) => text.replaceAll(/[^\d.,]/g, '');

const fireEventUpdateCancel = (symbol: string, isCancelled: boolean) =>
  logAnalytics(ETF_CARD_EVENTS.CLOSE_ALLOCATION(symbol, isCancelled ? 'Cancel' : 'Update'));

/** Changes and deletes the allocations of a mix, one input at a time. */
export function useAllocationEditor(portfolioType: string) {
  const dispatch = useAppDispatch();
  const etfs = useAppSelector((state) => getEtfsList(state, portfolioType));
  const keepsAllocations = useAppSelector((state) => getEtfEditedStatus(state, portfolioType));
  const [edit, setEdit] = useState<Edit>();
  const edited = etfs.find(({ symbol }) => symbol === edit?.symbol);
  const store = (list: SelectedEtf[]) =>
    dispatch(updateSelectedEtfs({ etfs: list, portfolioType }));

  const onUpdate = (given?: SelectedEtf['allocation']) => {
    setEdit(undefined);
    if (!edit || !edited) return;
    const fallback = given ?? edited.allocation ?? 0;
    const typed = typeof edit.value === 'string' ? toDecimal(edit.value) : undefined;
    const allocation = typed?.toNumber() ?? fallback;
    fireEventUpdateCancel(edit.symbol, false);
    store(etfs.map((etf) => (etf === edited ? { ...etf, allocation } : etf)));
    // A cleared text keeps the allocation, but counts as a change to 0.
    const meant = edit.value === '' ? 0 : allocation;
    if (Number(meant) !== Number(fallback))
      dispatch(setEtfsEditStatus({ status: true, portfolioType }));
  };

  const editReturnPercentage = (displayText: string, symbol: string) => {
    // On a phone the input before this one still has the focus.
    onUpdate();
    logAnalytics(ETF_CARD_EVENTS.EDIT_ALLOCATION(symbol));
    setEdit({ symbol, value: Number(keepDigitsAndMarks(displayText)) });
  };

  const onDelete = (position: number) => {
    if (edit && etfs[position] === edited) {
      fireEventUpdateCancel(edit.symbol, true);
      setEdit(undefined);
    }
    const rest = etfs.filter((_, index) => index !== position);
    const parts = divideNumberInEqualParts(100, rest.length);
    store(keepsAllocations ? rest : rest.map((etf, i) => ({ ...etf, allocation: parts[i] ?? 0 })));
  };

  return {
    etfs,
    edit,
    setValue: (value: string) => setEdit((open) => open && { ...open, value }),
    editReturnPercentage,
    onUpdate,
    onDelete,
  };
}
