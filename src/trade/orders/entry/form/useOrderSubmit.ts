import { useEffect, useRef, useState } from 'react';

import { setInlineLoader } from '@/app/init/inlineLoader';
import { LOADER_TAG } from '@/constants/names';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectInlineLoaders } from '@/store/ui/selectors';

import type {
  ConfirmedOrderValues,
  HandleOrderConfirmation,
  HandleOrderProceed,
  HandleSubmit,
  OrderFormValues,
} from './orderForm';

export type OrderSheet =
  | 'review'
  | 'pennyStock'
  | 'recurring'
  | 'quick'
  | 'oddLotSwitcher'
  | 'oddLotConfirmation';

interface State {
  /** The one that is open. */
  sheet?: OrderSheet;
  /** The screen is deciding about a slide, or is placing what a sheet confirmed. */
  work?: 'submitting' | 'placing';
  toOddLot: boolean;
}

interface Handlers {
  handleSubmit: HandleSubmit;
  handleOrderConfirmation: HandleOrderConfirmation;
  handleOrderProceed?: HandleOrderProceed;
}

const goOnToReview: HandleOrderProceed = (_, { finishSubmit, openOrderConfirm }) => {
  finishSubmit();
  openOrderConfirm();
};

/** The way of an order from the slide through the sheets to its placing, one step at a time. */
export function useOrderSubmit(handlers: Handlers) {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<State>({ toOddLot: true });
  // The state comes too late for a second tap in the same frame.
  const latest = useRef(state);
  const isLoaderOn = useAppSelector(
    (root) => selectInlineLoaders(root)[LOADER_TAG.CREATE_TRADE_ORDER] === true,
  );
  useEffect(
    () => () => {
      if (latest.current.work) dispatch(setInlineLoader(LOADER_TAG.CREATE_TRADE_ORDER, false));
    },
    [dispatch],
  );

  const showBtnLoader = (isOn: boolean) =>
    dispatch(setInlineLoader(LOADER_TAG.CREATE_TRADE_ORDER, isOn));
  const update = (changes: Partial<State>) => {
    latest.current = { ...latest.current, ...changes };
    setState(latest.current);
    if ('work' in changes) showBtnLoader(changes.work !== undefined);
  };
  /** A sheet that is on its way out can still be pressed. */
  const isWaitingAt = (sheet: OrderSheet | undefined) =>
    !latest.current.work && latest.current.sheet === sheet;

  const finishSubmit = () => update({ work: undefined });
  const opener = (sheet: OrderSheet) => () => update({ sheet });

  /** From the form, or again from a sheet about odd lots, which is then not offered a second time. */
  function submit(values: OrderFormValues, from?: 'oddLotSwitcher' | 'oddLotConfirmation') {
    if (!isWaitingAt(from)) return;
    update({ sheet: undefined, work: 'submitting' });
    handlers.handleSubmit(values, {
      finishSubmit,
      openOrderConfirm: opener('review'),
      openPennyStockConfirm: opener('pennyStock'),
      openRecurringConfirm: opener('recurring'),
      openQuickConfirm: opener('quick'),
      handleOddLotSwitcher: (toOddLot) => {
        if (!from) update({ sheet: 'oddLotSwitcher', toOddLot });
      },
      handleOddLotConfirmation: from ? undefined : opener('oddLotConfirmation'),
    });
  }

  function proceedWithPennyStock(values: OrderFormValues) {
    if (!isWaitingAt('pennyStock')) return;
    update({ sheet: undefined, work: 'submitting' });
    (handlers.handleOrderProceed ?? goOnToReview)(values, {
      finishSubmit,
      openOrderConfirm: opener('review'),
    });
  }

  function place(values: ConfirmedOrderValues, from: 'review' | 'recurring' | 'quick') {
    if (!isWaitingAt(from)) return;
    update({ work: 'placing' });
    handlers.handleOrderConfirmation(values, () => update({ sheet: undefined, work: undefined }));
  }

  /** An order that has been sent can't be taken back by closing its sheet. */
  function dismiss(sheet: OrderSheet) {
    if (isWaitingAt(sheet)) update({ sheet: undefined });
  }

  return {
    sheet: state.sheet,
    toOddLot: state.toOddLot,
    isSubmitting: state.work === 'submitting',
    showLoader: isLoaderOn || state.work !== undefined,
    submit,
    proceedWithPennyStock,
    place,
    dismiss,
  };
}

export type OrderSubmit = ReturnType<typeof useOrderSubmit>;
