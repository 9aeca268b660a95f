import type { AppThunk } from '@/store/types';
import {
  getCustomEtfComposition,
  getEtfCompositions,
} from '@/wealth/catalogue/store/compositionSelectors';
import { getSelectedETFs } from '@/wealth/catalogue/store/selectors';
import {
  type CustomEditMeta,
  resetCustomData,
  setCustomEditMeta,
  setEtfsEditStatus,
  setEtfSelected,
  setSelectedEtfs,
} from '@/wealth/catalogue/store/slice';
import { toSelection } from '@/wealth/create/custom/selection';

import { buildCart, splitEvenly, toCartEtf } from './rules';
import {
  CART,
  selectCart,
  selectCustomType,
  selectEditMeta,
  selectIsCartEdited,
} from './selectors';

/**
 * Puts the ticked ETFs into the cart, with the names that they have by now. A live portfolio or a theme may hold one
 * that isn't on offer.
 */
export const fillCart = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { portfolioId } = selectEditMeta(state);
  const own = portfolioId === undefined ? [] : getCustomEtfComposition(state, portfolioId);
  const etfs = buildCart(
    Object.keys(getSelectedETFs(state)),
    [...own, ...getEtfCompositions(state, selectCustomType(state)), ...selectCart(state)],
    selectIsCartEdited(state) ? selectCart(state) : undefined,
  );
  dispatch(setSelectedEtfs({ ...CART, etfs }));
};

/** Ticks exactly what the cart holds. */
export const saveSelectedETF = (): AppThunk => (dispatch, getState) => {
  dispatch(setEtfSelected(toSelection(selectCart(getState()))));
};

export const splitCartEvenly = (): AppThunk => (dispatch, getState) => {
  dispatch(setSelectedEtfs({ ...CART, etfs: splitEvenly(selectCart(getState())) }));
  dispatch(setEtfsEditStatus({ ...CART, status: false }));
};

export const isSameEdit = (one: CustomEditMeta, other: CustomEditMeta) =>
  one.portfolioId === other.portfolioId && one.screen === other.screen;

/** Fills the cart with a live portfolio's composition. Its shares are the customer's own, so they are kept. */
const beginEdit =
  (meta: CustomEditMeta): AppThunk =>
  (dispatch, getState) => {
    const etfs = getCustomEtfComposition(getState(), meta.portfolioId).map((etf) =>
      toCartEtf(etf, etf.allocation ?? 0),
    );
    dispatch(setCustomEditMeta({ ...CART, data: meta }));
    dispatch(setSelectedEtfs({ ...CART, etfs }));
    dispatch(setEtfsEditStatus({ ...CART, status: true }));
    dispatch(saveSelectedETF());
  };

/** The cart has come into sight. A portfolio's change begins with the screen: what an earlier one left is given up. */
export const showCart =
  (meta: CustomEditMeta): AppThunk =>
  (dispatch, getState) => {
    const isBegun = isSameEdit(meta, selectEditMeta(getState()));
    dispatch(meta.portfolioId === undefined || isBegun ? fillCart() : beginEdit(meta));
  };

/** Fills the cart with a theme's ETFs, at the theme's shares. */
export const startFromTheme =
  (theme: string): AppThunk =>
  (dispatch, getState) => {
    const etfs = getEtfCompositions(getState(), theme).map((etf) =>
      toCartEtf(etf, etf.allocation ?? 0),
    );
    dispatch(clearBuilder());
    dispatch(setSelectedEtfs({ ...CART, etfs }));
    dispatch(setEtfsEditStatus({ ...CART, status: true }));
    dispatch(saveSelectedETF());
  };

/** Forgets the cart, the ticks and the portfolio that was being changed. */
export const clearBuilder = (): AppThunk => (dispatch) => {
  dispatch(resetCustomData(CART));
  dispatch(setEtfSelected({}));
};

/** A portfolio's change ends with its screen, also where the browser's Back has left it. The next mix gets none of it. */
export const endEdit =
  (meta: CustomEditMeta): AppThunk =>
  (dispatch, getState) => {
    if (isSameEdit(meta, selectEditMeta(getState()))) dispatch(clearBuilder());
  };
